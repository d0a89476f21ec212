import type {
  CarCertification,
  CertificationCategory,
  CertificationFinding,
  CertificationQuestion,
  CertificationSection,
  CertificationTemplate,
} from '@/api/records';
import type { PickedFile } from '@/platform/mediaPicker';

interface Photographed {
  /** Taken or picked, but not in the media store yet. */
  photo?: PickedFile;
}

/** Its `image` is the photo's address, or else whether one is still asked for. */
export interface Question extends CertificationQuestion, Photographed {
  needsPhoto: boolean;
}
type Section = Omit<CertificationSection, 'list'> & { list: Question[] };
export type Category = Omit<CertificationCategory, 'list'> & { list: Section[] };

export interface Finding extends CertificationFinding, Photographed {
  /** Tells rows apart that say the same. */
  row: number;
}
export type FindingsTab = 'imperfections' | 'repairs';

export interface Checklist extends Record<FindingsTab, Finding[]> {
  categories: Category[];
}

/** A change to the checklist as it is by then: photos come back late, and uploads run beside the typing. */
export type Edit = (checklist: Checklist) => Checklist;

export const tabsOf = ({ aggregations }: CertificationTemplate) => [
  { value: 'imperfections', text: 'Imperfections' },
  { value: 'repairs', text: 'Repairs/Paints' },
  ...aggregations.categories.buckets.map(({ key }) => ({ value: key.toLowerCase(), text: key })),
];

export const categoriesOf = ({ categories }: Checklist, tab: string) =>
  categories.filter(({ category }) => category.toLowerCase() === tab);

const questionsOf = (category: Category) => category.list.flatMap(({ list }) => list);

/** The saved answers, or the empty checklist. How a question is asked isn't saved: the template tells it again. */
export function openChecklist(report: CarCertification, template: CertificationTemplate): Checklist {
  const blank = template.list.map(({ _source }) => _source);
  const saved = report.certifications?.length ? report.certifications : undefined;

  const openQuestion = (category: string, question: CertificationQuestion): Question => {
    const asked = blank
      .filter((known) => known.category === category)
      .flatMap(({ list }) => list.flatMap((section) => section.list))
      .find((known) => known.question === question.question);
    const needsPhoto = question.image === true || Boolean(asked?.image);
    const photo = saved && typeof question.image === 'string' && question.image;
    const { choice, subQuestion } = asked ?? question;
    return { ...question, choice, subQuestion, needsPhoto, image: photo || needsPhoto };
  };
  const numbered = (findings: CertificationFinding[] = []) =>
    findings.map((finding, row) => ({ ...finding, row }));

  return {
    categories: (saved ?? blank).map((category) => ({
      ...category,
      list: category.list.map((section) => ({
        ...section,
        list: section.list.map((question) => openQuestion(category.category, question)),
      })),
    })),
    imperfections: numbered(report.imperfections),
    repairs: numbered(report.repairs),
  };
}

const CHOOSE = 'Please select all options';

function lackOf({ question, image, photo, options, optionRating, optionRatingValue }: Question) {
  const isChosen = options.length === 0 || options.some(({ selected }) => selected);
  if (!isChosen || (optionRating && !optionRatingValue)) return CHOOSE;
  return image === true && !photo ? `Please add a photo: ${question}` : undefined;
}

/** Asks for the first thing that a tab lacks; nothing once it's complete. */
export const missingIn = (checklist: Checklist, tab: string) =>
  categoriesOf(checklist, tab)
    .flatMap((category) => [
      category.isRatingExist && !category.rating ? CHOOSE : undefined,
      ...questionsOf(category).map(lackOf),
    ])
    .find(Boolean);

const changeCategory =
  (id: Category['id'], change: (category: Category) => Category): Edit =>
  (checklist) => ({
    ...checklist,
    categories: checklist.categories.map((category) => (category.id === id ? change(category) : category)),
  });

const changeQuestions = (
  { list, ...category }: Category,
  change: (question: Question, section: string) => Question,
): Category => ({
  ...category,
  list: list.map((section) => ({
    ...section,
    list: section.list.map((question) => change(question, section.title)),
  })),
});

export const rate = (id: Category['id'], rating: number) =>
  changeCategory(id, (category) => ({ ...category, rating }));

interface OptionPlace {
  category: Category['id'];
  section: string;
  keyword?: string;
  option: string;
}

/** A press on an option: a second one takes it back. The others stay only where several may be chosen. */
export const pressOption = (at: OptionPlace, { several = false } = {}) =>
  changeCategory(at.category, (category) =>
    changeQuestions(category, (question, section) => {
      if (section !== at.section || question.keyword !== at.keyword) return question;
      const options = question.options.map(({ name, selected }) => ({
        name,
        selected: name === at.option ? !selected : several && Boolean(selected),
      }));
      return { ...question, options };
    }),
  );

/** Questions of a category with the same text share their mark and their photo. */
export const answerQuestion = (
  id: Category['id'],
  text: string,
  answer: Partial<Pick<Question, 'optionRatingValue' | 'photo'>>,
) =>
  changeCategory(id, (category) =>
    changeQuestions(category, (question) =>
      question.question === text ? { ...question, ...answer } : question,
    ),
  );

export const removePhoto = (id: Category['id'], text: string) =>
  changeCategory(id, (category) =>
    changeQuestions(category, (question) =>
      question.question === text ? { ...question, photo: undefined, image: question.needsPhoto } : question,
    ),
  );

export const addFinding =
  (tab: FindingsTab): Edit =>
  (checklist) => {
    const row = 1 + Math.max(-1, ...checklist[tab].map((finding) => finding.row));
    return { ...checklist, [tab]: [...checklist[tab], { row, title: '', image: '' }] };
  };

export const changeFinding =
  (tab: FindingsTab, row: number, change: Partial<Finding>): Edit =>
  (checklist) => ({
    ...checklist,
    [tab]: checklist[tab].map((finding) => (finding.row === row ? { ...finding, ...change } : finding)),
  });

export const removeFinding =
  (tab: FindingsTab, row: number): Edit =>
  (checklist) => ({ ...checklist, [tab]: checklist[tab].filter((finding) => finding.row !== row) });

/** In the order in which they are uploaded. */
export const photosToStore = ({ categories, repairs, imperfections }: Checklist) =>
  [...categories.flatMap(questionsOf), ...repairs, ...imperfections].flatMap(({ photo }) => photo ?? []);

/** The photo is in the media store: its address stays wherever it is still attached. */
export function photoStored({ uri }: PickedFile, image: string): Edit {
  const settle = <Item extends Photographed>(item: Item): Item =>
    item.photo?.uri === uri ? { ...item, photo: undefined, image } : item;
  return ({ categories, repairs, imperfections }) => ({
    categories: categories.map((category) => changeQuestions(category, settle)),
    repairs: repairs.map(settle),
    imperfections: imperfections.map(settle),
  });
}

const savedFinding = ({ title, image = '' }: Finding) => ({ title, image });

/** The report as the server keeps it: the answers without what belongs to this visit. */
export const toReport = ({ categories, repairs, imperfections }: Checklist): CarCertification => ({
  repairs: repairs.map(savedFinding),
  imperfections: imperfections.map(savedFinding),
  certifications: categories.map(({ id, category, isRatingExist, rating, list }) => ({
    id,
    category,
    isRatingExist,
    rating,
    list: list.map((section) => ({
      title: section.title,
      list: section.list.map(({ question, options, image, optionRatingValue, keyword, optionRating }) => ({
        question,
        options: options.map(({ name, selected }) => ({ name, selected })),
        image,
        optionRatingValue,
        keyword,
        optionRating,
      })),
    })),
  })),
});
