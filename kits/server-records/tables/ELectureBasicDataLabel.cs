namespace EditorTool.ProjectManage;

/// <summary>The columns of the sheet in which lectures are listed.</summary>
public enum ELectureBasicDataLabel
{
    None,
    lectureCode,
    resourceCode,
    name,
    description,
    releaseMilestone,
    subject,
    designerName,
    programmerName,
    earlyProgrammerName,
    category,
    round,
    order,
}
