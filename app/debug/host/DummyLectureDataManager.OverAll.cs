namespace TovanaExamples.Dummy.API;

/// <content>The sample catalogue, by ages and subjects.</content>
public sealed partial class DummyLectureDataManager
{
    private const int SmallestGroup = 3, LargestGroup = 9, LabGroup = 6, LabPart = 3;

    private OverAllList[]? _overAllList;

    /// <summary>Appends a list for each age; later calls append the same ones.</summary>
    public void AddOverAllList(List<OverAllList> overAllList) => overAllList.AddRange(_overAllList ??= [CreateLevel(EKidLevel.FourAge), CreateLevel(EKidLevel.SixAge)]);

    private OverAllList CreateLevel(EKidLevel level)
    {
        var lectures = _overAllLectures.ToLookup(static lecture => (Subject: LectureCodeUtils.GetLectureSubject(lecture.courseCode), Level: LevelOf(lecture.courseCode!)));
        return new OverAllList
        {
            level = level.ToKidLevel(),
            math = Groups(ELectureSubject.Math),
            logic = Groups(ELectureSubject.Logic),
            coding = Groups(ELectureSubject.Coding),
            lab = [.. lectures[(ELectureSubject.Experimental, level)].Chunk(LabGroup).Select((group, i) => LabGroupOf(group, i, level))],
            social = Groups(ELectureSubject.Social),
        };

        List<SubjectGroup> Groups(ELectureSubject subject)
        {
            var groups = new List<SubjectGroup>();
            var rest = lectures[(subject, level)].ToList();
            while (rest.Count > 0)
            {
                var size = Math.Min(rest.Count, Game.Current.Random.Range(SmallestGroup, LargestGroup + 1));
                groups.Add(CreateGroup(rest[..size], groups.Count, level));
                rest.RemoveRange(0, size);
            }
            return groups;
        }
    }

    private static SubjectGroup CreateGroup(IReadOnlyList<OverAllLectureDataInfo> lectures, int index, EKidLevel level) => new()
    {
        id = index,
        order = index,
        level = level.ToKidLevel(),
        subject = GetTitle(lectures[0].courseCode!),
        groupTitle = $"{GetTitle(lectures[0].courseCode!)} SubjectGroup {index}",
        groupImage = "",
        category = "",
        courses = [.. lectures],
        groups = [],
    };

    private static SubjectGroup LabGroupOf(OverAllLectureDataInfo[] lectures, int index, EKidLevel level)
    {
        var group = CreateGroup(lectures, index, level);
        (group.groupImage, group.category) = ($"EOBG{(index % s_labTopics.Length) + 1}", s_labTopics[index % s_labTopics.Length]);
        group.groups = [.. lectures.Chunk(LabPart).Select((part, i) => new OverAllLectureDataGroup { groupTitle = $"{group.subject} Lecture Data Group {i}", courses = [.. part] })];
        return group;
    }

    /// <summary>The digit after the letters tells the age. Coding and the lab begin at six.</summary>
    private static EKidLevel LevelOf(string courseCode) => courseCode is ['C' or 'E', ..] or not [_, _, '4' or '5', ..] ? EKidLevel.SixAge : EKidLevel.FourAge;
}
