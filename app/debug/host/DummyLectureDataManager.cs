/*
 * Builds sample lectures in memory: a short fixed list, and two lists made from the SampleLecture
 * sheet. These lists stay empty until AddDummy has run, so CreateFilled calls it before handing
 * the object out. Ids follow from a lecture's place in its source, so reordering a source
 * renumbers its records.
 */
namespace TovanaExamples.Dummy.API;

/// <summary>Sample lectures with which the app runs without its host. The same records stand in all lists that are made of them.</summary>
public sealed partial class DummyLectureDataManager
{
    /// <summary>
    /// The six fakes get the ids 10 to 15 and the sheet starts at 100, so the two ranges don't
    /// meet.
    /// </summary>
    private const int FirstId = 100, FirstFakeId = 10, LecturesInDay = CurriculumList.NumberOfLecturesPerDay;

    private static readonly SampleLecture[] s_fakes =
    [
        new("C0263", "C0263", "a7d934", "미니의 빵가게"),
        new("C0161", "C0161", "8d80e3", "공룡 하우스"),
        new("LS402", "LS402", "5e9ff9", "주어진 선 따라 그리기 2"),
        new("LD401", "LD401", "47cfb0", "야외 빵집 같은 그림 찾기"),
        new("LD403", "LD403", "a7d934", "같은 모양 장난감 찾기"),
        new("MO403", "MO403", "faa0b3", "어항 꾸미기"),
    ];

    private List<LectureDataInfo> _lectures = [], _fakeLectures = [];
    private List<OverAllLectureDataInfo> _overAllLectures = [];

    public static DummyLectureDataManager CreateFilled()
    {
        var filled = new DummyLectureDataManager();
        filled.AddDummy();
        return filled;
    }

    /// <summary>Fills the catalogue.</summary>
    public void AddDummy()
    {
        _fakeLectures = [.. s_fakes.Select(static (lecture, i) => CreateLectureDataInfo(lecture, FirstFakeId, i))];
        _fakeLectures[0].SetIsCompletedByClient(true);
        // Kept as an array, so that the sheet is read once and a lecture gets the same id in both
        // lists below.
        var samples = SampleLecture.ReadAll().ToArray();
        _lectures = [.. samples.Select(static (lecture, i) => CreateLectureDataInfo(lecture, FirstId, i))];
        _overAllLectures = [.. samples.Select(static (lecture, i) => new OverAllLectureDataInfo
        {
            id = FirstId + i,
            title = lecture.Title,
            courseCode = lecture.Code,
            resourceCode = lecture.ResourceKey,
            backgroundColor = lecture.Color,
            isNew = RandomUtil.RandomBool(),
        })];
    }

    /// <summary>
    /// The index counts from 0, day and order from 1: index LecturesInDay - 1 closes day 1, and
    /// index LecturesInDay opens day 2 with order 1.
    /// </summary>
    private static LectureDataInfo CreateLectureDataInfo(SampleLecture lecture, int firstId, int index) => new()
    {
        id = firstId + index,
        title = lecture.Title,
        courseCode = lecture.Code,
        resourceCode = lecture.ResourceKey,
        backgroundColor = lecture.Color,
        subject = GetTitle(lecture.Code),
        day = (index / LecturesInDay) + 1,
        order = (index % LecturesInDay) + 1,
    };

    private static string GetTitle(string courseCode) =>
        (LectureCodeUtils.GetLectureSubject(courseCode) is not ELectureSubject.None and var subject ? subject : ELectureSubject.Test).ToKo();
}
