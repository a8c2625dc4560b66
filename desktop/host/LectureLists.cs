using System.Globalization;
using Tovana.Common.Script.Global.L10n.Scripts;
using Tovana.Common.Script.Manager.GameData;
using Tovana.Common.Utils;

namespace Tovana.Desktop.Host;

/// <summary>Makes the lists that a child sees.</summary>
public static class LectureLists
{
    private const int InDay = CurriculumList.NumberOfLecturesPerDay, InRound = CurriculumList.NumberOfDayPerCurriculum;
    private const int LabPictures = 5, OrnamentPlaces = 6;

    private static readonly Dictionary<int, CatalogueLecture> s_byId = LectureCatalogue.Lectures.ToDictionary(static lecture => lecture.Id);

    private static readonly Dictionary<CatalogueLecture, int> s_places = LectureCatalogue.Days.SelectMany(static day => day.Lectures).Index().ToDictionary(static one => one.Item, static one => one.Index);

    /// <summary>The code of the lecture with this number, or null.</summary>
    public static string? CodeOf(int id) => s_byId.GetValueOrDefault(id)?.Code;

    /// <summary>
    /// Three lectures a day. What the child has finished stands first, in the order in which it was played; then comes what is left of the course
    /// for its age. So whoever grows, or was on its way before the courses changed, keeps all its days.
    /// </summary>
    public static List<Curriculum> Curriculum(Plays? plays, string level)
    {
        IReadOnlyList<Play> way = plays?.Way ?? [];
        var finished = way.ToDictionary(static play => play.lecture, static play => play.time);
        // Schools go the way of the older children.
        var age = KidLevel.ToEKidLevel(level) == EKidLevel.FourAge ? EKidLevel.FourAge : EKidLevel.SixAge;
        var open = LectureCatalogue.Days.Where(day => day.Level == age).SelectMany(static day => day.Lectures).Where(lecture => !finished.ContainsKey(lecture.Id));
        // Within its day a card keeps its place, whichever is played first.
        return [.. way.Select(static play => s_byId[play.lecture]).Concat(open).Chunk(InDay).SelectMany(static day => day.OrderBy(PlaceOf)).Select((lecture, i) => LectureOf(lecture, i, finished))
            .Chunk(InDay).Select(DayOf).Chunk(InRound).Select(RoundOf)];
    }

    /// <summary>All lectures by their subjects, a list for each age.</summary>
    public static List<OverAllList> OverAll(Plays? plays)
    {
        var finished = plays?.Finished ?? [];
        return [.. new[] { EKidLevel.FourAge, EKidLevel.SixAge, EKidLevel.SchoolCourse }.Select(level => ListOf(level, finished))];
    }

    /// <summary>The rows of the home screen for an age.</summary>
    public static List<CurationData> Curations(Plays? plays, string level)
    {
        var finished = plays?.Finished ?? [];
        var age = KidLevel.ToEKidLevel(level);
        return [.. LectureCatalogue.Series.Where(series => series.Level == age).Select((series, i) => new CurationData
        {
            level = level,
            title = series.Title,
            description = series.Description,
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
            [.. group.OrderBy(static lecture => lecture.Months).Select((lecture, i) => Fill(new OverAllLectureDataInfo { order = i + 1 }, lecture, finished.Contains(lecture.Id)))];
    }

    /// <summary>Schools have what the older children have, and all that was made for that age: the first digit of its code tells.</summary>
    private static bool IsFor(CatalogueLecture lecture, EKidLevel level) =>
        lecture.Level == level || (level == EKidLevel.SchoolCourse && (lecture.Level == EKidLevel.SixAge || lecture.Code[2] == '6'));

    private static int PlaceOf(CatalogueLecture lecture) => s_places.GetValueOrDefault(lecture, int.MaxValue);

    private static LectureDataInfo LectureOf(CatalogueLecture lecture, int index, Dictionary<int, DateTime> finished) => Fill(new LectureDataInfo
    {
        subject = lecture.Subject.ToKo(),
        day = (index / InDay) + 1,
        order = (index % InDay) + 1,
        completedDate = finished.TryGetValue(lecture.Id, out var time) ? time.ToString("yyyy-MM-dd'T'HH:mm:ss", CultureInfo.InvariantCulture) : null,
    }, lecture, finished.ContainsKey(lecture.Id));

    private static CurriculumInfo DayOf(LectureDataInfo[] courses, int index) => new()
    {
        day = index + 1,
        title = LectureCatalogue.TitleOfDay([.. courses.Select(static lecture => LectureCatalogue.Find(lecture.courseCode)!)]),
        courses = [.. courses],
        background = Array.TrueForAll(courses, static lecture => LectureCodeUtils.GetLectureSubject(lecture.courseCode) == ELectureSubject.Experimental) ? $"EXP_{(index % LabPictures) + 1}" : null,
        item = RewardOf(index / InRound, index % InRound),
    };

    /// <summary>The first day of a round is rewarded with an ornament, the others with something to eat, each time something else.</summary>
    private static LectureItemDataInfo RewardOf(int round, int day) => day == 0
        ? new() { type = LectureItemType.ORNAMENT, code = LectureItemOrnamentCode.values[round % LectureItemOrnamentCode.values.Count], position = round % OrnamentPlaces }
        : new() { type = LectureItemType.FOOD, code = LectureItemFoodCode.values[((round * (InRound - 1)) + day - 1) % LectureItemFoodCode.values.Count] };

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
