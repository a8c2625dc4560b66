using Tovana.Common.Extensions;

namespace TovanaExamples.Dummy.API;

/// <content>The sample curriculum. The first one that is made or handed in is kept, with all that is completed in it.</content>
public sealed partial class DummyLectureDataManager
{
    private const string FakeCharacter = CurriculumCharacterType.LARVA, FakeBackground = CurriculumBackgroundType.BG1;

    private static readonly string[] s_labTopics = ["기계와 컴퓨터", "인공지능과 데이터", "환경과 에너지", "우주와 항공"];

    private CurriculumList? _curriculumList, _fakeMainCurriculumList;

    public static string GetRandomCurriculumCharacterType() => CurriculumCharacterType.values.ExPick();

    public static string GetRandomCurriculumBackgroundType() => CurriculumBackgroundType.values.ExPick();

    /// <summary>Appends the sample rounds to the list, with the first two lectures done; a later list gets the same rounds.</summary>
    public void AddCurriculumList(CurriculumList curriculumList)
    {
        if (_curriculumList is null)
        {
            foreach (var lecture in _lectures.Take(2))
                lecture.SetIsCompletedByClient(true);
            AddRounds(curriculumList.curriculum, _lectures, static round => (
                CurriculumCharacterType.values[round % CurriculumCharacterType.values.Count], CurriculumBackgroundType.values[round % CurriculumBackgroundType.values.Count]));
            NameLabDays([.. curriculumList.curriculum.SelectMany(static round => round.curriculumInfo)]);
        }
        AppendCurriculumList(curriculumList);
    }

    /// <summary>Keeps the list, or gives it the rounds of the one that is kept.</summary>
    public void AppendCurriculumList(CurriculumList curriculumList) =>
        curriculumList.curriculum = (_curriculumList ??= curriculumList).curriculum;

    /// <summary>Appends one short round, for a look at the home screen.</summary>
    public void AddFakeMainCurriculumList(CurriculumList curriculumList)
    {
        if (_fakeMainCurriculumList is null)
            AddRounds(curriculumList.curriculum, _fakeLectures, static _ => (FakeCharacter, FakeBackground));
        curriculumList.curriculum = (_fakeMainCurriculumList ??= curriculumList).curriculum;
    }

    /// <summary>Marks a lecture of the kept curriculum as done, or not.</summary>
    public void CompleteCurriculum(int cid, bool isCompleted) =>
        _curriculumList?.GetLectures().FirstOrDefault(lecture => lecture.id == cid)?.SetIsCompletedByClient(isCompleted);

    private static void AddRounds(List<Curriculum> rounds, List<LectureDataInfo> lectures, Func<int, (string Character, string Background)> lookOf)
    {
        var first = rounds.LastOrDefault()?.round ?? 0;
        rounds.AddRange(lectures.Chunk(LecturesInDay).Select(CreateDay).Chunk(CurriculumList.NumberOfDayPerCurriculum).Select((days, i) =>
        {
            var (character, background) = lookOf(first + i);
            return new Curriculum { round = first + i + 1, character = character, background = background, curriculumInfo = [.. days] };
        }));
    }

    /// <summary>The first day of each round brings an ornament, the others something to eat.</summary>
    private static CurriculumInfo CreateDay(LectureDataInfo[] lectures)
    {
        var index = lectures[0].day - 1;
        var item = index % CurriculumList.NumberOfDayPerCurriculum == 0
            ? new LectureItemDataInfo { type = LectureItemType.ORNAMENT, code = LectureItemOrnamentCode.values[index % LectureItemOrnamentCode.values.Count] }
            : new LectureItemDataInfo { type = LectureItemType.FOOD, code = LectureItemFoodCode.values[index % LectureItemFoodCode.values.Count] };
        return new CurriculumInfo { day = lectures[0].day, courses = [.. lectures], item = item };
    }

    private static void NameLabDays(CurriculumInfo[] days)
    {
        var labs = days.SkipLast(1).Where(static day => day.courses.Exists(static lecture => lecture.courseCode!.StartsWith('E')));
        foreach (var (lab, day) in labs.Index())
            (day.title, day.background, day.category) = ($"{lab}번째 실험실 컨텐츠", $"ECBG{(lab % s_labTopics.Length) + 1}", s_labTopics[lab % s_labTopics.Length]);
    }
}
