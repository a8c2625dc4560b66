/*
 * Holds the rows that LectureBasicDataContainer searches by code. Of builds such a table from
 * lectures, one row each in the same order.
 */
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;

namespace EditorTool.ProjectManage;

/// <summary>The lectures that came with the app, in whatever list they stand.</summary>
[AssetPath("Assets/Tovana/Lobby/Entry/Prefab/LectureBasicData.asset")]
public sealed class LectureBasicDataTable : BaseSOSingleton<LectureBasicDataTable>
{
    public List<LectureBasicData> dataList { get; set; } = [];

    /// <summary>
    /// Leaves resourceCode null; the container's OnCreate later fills it with the lecture's own
    /// code.
    /// </summary>
    public static LectureBasicDataTable Of(IReadOnlyList<Lecture> lectures) => new()
    {
        dataList = [.. lectures.Select(static lecture => new LectureBasicData
        {
            lectureCode = lecture.Code,
            name = lecture.Title,
            subject = LectureCodeUtils.GetLectureSubjectNameInLectureBasicDataTable(LectureCodeUtils.GetLectureSubject(lecture.Code)),
        })],
    };
}
