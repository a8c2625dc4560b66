using System.Globalization;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.Global.L10n.Scripts;
using Tovana.Common.Script.Manager.GameData;
using Tovana.Common.Utils;

namespace Tovana.Desktop.Host;

/// <summary>Makes the lists that a child sees: what is built comes first, what is still to come stands behind it.</summary>
/// <param name="built">The codes of the lectures that can be played.</param>
public sealed class LectureLists(IEnumerable<string> built)
{
    private const int InDay = CurriculumList.NumberOfLecturesPerDay, InRound = InDay * CurriculumList.NumberOfDayPerCurriculum;
    private const int LabPictures = 5, OrnamentPlaces = 6;
    private const int MostSeries = 6, LongestSeries = 8;

    private static readonly Dictionary<int, CatalogueLecture> s_byId = LectureCatalogue.Lectures.ToDictionary(static lecture => lecture.Id);

    private readonly HashSet<string> _built = [.. built];

    /// <summary>Everything that came with the app can be played.</summary>
    public LectureLists() : this(Lectures.All.Select(static lecture => lecture.Code)) { }

    /// <summary>The code of the lecture with this number, or null.</summary>
    public static string? CodeOf(int id) => s_byId.GetValueOrDefault(id)?.Code;

    /// <summary>
    /// Three lectures a day. What the child has finished stands first, in the order in which it was played. The days of the catalogue follow: those
    /// that were begun, then those that are whole, for the child's age before the others; those of the first round are all for
    /// that age. What is still to come fills the last round.
    /// </summary>
    public List<Curriculum> Curriculum(Plays? plays, string level)
    {
        IReadOnlyList<Play> way = plays?.Way ?? [];
        var finished = way.ToDictionary(static play => play.lecture, static play => play.time);
        var age = KidLevel.ToEKidLevel(level);
        var first = LectureCatalogue.Days.Where(day => day.Lectures.All(lecture => IsBuilt(lecture) && IsFor(lecture, age))).Take(CurriculumList.NumberOfDayPerCurriculum).ToHashSet();
        var open = LectureCatalogue.Days
            .OrderByDescending(day => day.Lectures.Any(lecture => finished.ContainsKey(lecture.Id)))
            .ThenByDescending(first.Contains)
            .ThenByDescending(day => day.Lectures.All(IsBuilt))
            .ThenByDescending(day => day.Lectures.Count(lecture => IsFor(lecture, age)) > InDay / 2)
            .SelectMany(static day => day.Lectures).Where(lecture => !finished.ContainsKey(lecture.Id)).ToLookup(IsBuilt);
        var all = way.Select(static play => s_byId[play.lecture]).Concat(open[true]).ToList();
        var whole = ((all.Count + InRound - 1) / InRound) * InRound;
        all.AddRange(open[false].Take(whole - all.Count));
        // Within its day a card keeps its place, whichever is played first.
        return [.. all.Chunk(InDay).SelectMany(day => day.OrderByDescending(IsBuilt).ThenBy(static lecture => lecture.Id)).Select((lecture, i) => LectureOf(lecture, i, finished))
            .Chunk(InDay).Select(DayOf).Chunk(CurriculumList.NumberOfDayPerCurriculum).Select(RoundOf)];
    }

    /// <summary>All lectures by their subjects, a list for each age.</summary>
    public List<OverAllList> OverAll(Plays? plays)
    {
        var finished = plays?.Finished ?? [];
        return [.. new[] { EKidLevel.FourAge, EKidLevel.SixAge, EKidLevel.SchoolCourse }.Select(level => ListOf(level, finished))];
    }

    /// <summary>Short series for an age: the groups of the catalogue, those first in which something can be played.</summary>
    public List<CurationData> Curations(Plays? plays, string level)
    {
        var finished = plays?.Finished ?? [];
        var age = KidLevel.ToEKidLevel(level);
        return [.. LectureCatalogue.Groups
            .Select(group => (group.Key, Lectures: group.Where(lecture => IsFor(lecture, age)).OrderByDescending(IsBuilt).Take(LongestSeries).ToArray()))
            .Where(static series => series.Lectures.Length > 1)
            .OrderByDescending(series => series.Lectures.Count(IsBuilt))
            .Take(MostSeries)
            .Select((series, i) => new CurationData
            {
                level = level,
                title = series.Key.Title,
                description = $"{series.Key.Chapter}",
                order = i + 1,
                course = [.. series.Lectures.Select((lecture, j) => Fill(new CurationLectureDataInfo
                {
                    order = j + 1,
                    nextCourseCode = series.Lectures.ElementAtOrDefault(j + 1)?.Code,
                }, lecture, finished.Contains(lecture.Id)))],
            })];
    }

    private static OverAllList ListOf(EKidLevel level, HashSet<int> finished)
    {
        var lectures = LectureCatalogue.Lectures.Where(lecture => IsFor(lecture, level)).ToLookup(static lecture => lecture.Subject);
        return new()
        {
            level = level.ToKidLevel(),
            math = Chapters(ELectureSubject.Math),
            logic = Groups(ELectureSubject.Logic),
            coding = Groups(ELectureSubject.Coding),
            lab = Chapters(ELectureSubject.Experimental),
            social = Groups(ELectureSubject.Social),
        };

        List<SubjectGroup> Groups(ELectureSubject subject) => [.. lectures[subject].GroupBy(static lecture => lecture.Group).Select((group, i) => GroupOf(i, subject, group.Key.Title, group))];

        // A chapter holds groups of its own, by which the view of all lectures divides it.
        List<SubjectGroup> Chapters(ELectureSubject subject) => [.. lectures[subject].GroupBy(static lecture => lecture.Group.Chapter ?? lecture.Group.Name).Select((chapter, i) =>
        {
            var all = GroupOf(i, subject, LocalizationUtils.GetLocalizedString(chapter.Key), chapter);
            all.category = LectureCodeUtils.GetMathSubCategoryKorName(chapter.Key);
            all.groups = [.. chapter.GroupBy(static lecture => lecture.Group).Select(group => new OverAllLectureDataGroup { groupTitle = group.Key.Title, courses = Courses(group) })];
            return all;
        })];

        SubjectGroup GroupOf(int index, ELectureSubject subject, string title, IEnumerable<CatalogueLecture> group) => new()
        {
            id = index,
            order = index,
            level = level.ToKidLevel(),
            subject = subject.ToKo(),
            groupTitle = title,
            courses = Courses(group),
        };

        List<OverAllLectureDataInfo> Courses(IEnumerable<CatalogueLecture> group) =>
            [.. group.Select((lecture, i) => Fill(new OverAllLectureDataInfo { order = i + 1 }, lecture, finished.Contains(lecture.Id)))];
    }

    private bool IsBuilt(CatalogueLecture lecture) => _built.Contains(lecture.Code);

    /// <summary>Schools have what the older children have.</summary>
    private static bool IsFor(CatalogueLecture lecture, EKidLevel level) => lecture.Level == (level == EKidLevel.SchoolCourse ? EKidLevel.SixAge : level);

    private static LectureDataInfo LectureOf(CatalogueLecture lecture, int index, Dictionary<int, DateTime> finished) => Fill(new LectureDataInfo
    {
        subject = lecture.Subject.ToKo(),
        day = (index / InDay) + 1,
        order = (index % InDay) + 1,
        completedDate = finished.TryGetValue(lecture.Id, out var time) ? time.ToString("yyyy-MM-dd'T'HH:mm:ss", CultureInfo.InvariantCulture) : null,
    }, lecture, finished.ContainsKey(lecture.Id));

    /// <summary>The first day of a round is rewarded with an ornament, the others with something to eat.</summary>
    private static CurriculumInfo DayOf(LectureDataInfo[] courses, int index) => new()
    {
        day = index + 1,
        title = LectureCatalogue.TitleOfDay([.. courses.Select(static lecture => LectureCatalogue.Find(lecture.courseCode)!)]),
        courses = [.. courses],
        background = Array.TrueForAll(courses, static lecture => LectureCodeUtils.GetLectureSubject(lecture.courseCode) == ELectureSubject.Experimental) ? $"EXP_{(index % LabPictures) + 1}" : null,
        item = index % CurriculumList.NumberOfDayPerCurriculum == 0
            ? new() { type = LectureItemType.ORNAMENT, code = LectureItemOrnamentCode.values[index / CurriculumList.NumberOfDayPerCurriculum % LectureItemOrnamentCode.values.Count], position = index / CurriculumList.NumberOfDayPerCurriculum % OrnamentPlaces }
            : new() { type = LectureItemType.FOOD, code = LectureItemFoodCode.values[index % LectureItemFoodCode.values.Count] },
    };

    private static Curriculum RoundOf(CurriculumInfo[] days, int index) => new()
    {
        round = index + 1,
        character = CurriculumCharacterType.values[index % CurriculumCharacterType.values.Count],
        background = CurriculumBackgroundType.values[index % CurriculumBackgroundType.values.Count],
        curriculumInfo = [.. days],
    };

    private static T Fill<T>(T record, CatalogueLecture lecture, bool isFinished) where T : SceneDataInfo
    {
        (record.id, record.title, record.courseCode, record.resourceCode) = (lecture.Id, lecture.Title, lecture.Code, lecture.Code);
        record.backgroundColor = lecture.BackgroundColor;
        record.SetIsCompletedByClient(isFinished);
        return record;
    }
}
