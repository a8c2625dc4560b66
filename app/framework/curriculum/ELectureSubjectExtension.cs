namespace Tovana.Common.Utils;

/// <summary>Names subjects.</summary>
public static class ELectureSubjectExtension
{
    /// <summary>What a subject is called on the screen in Korean.</summary>
    public static string ToKo(this ELectureSubject lectureSubject) => lectureSubject switch
    {
        ELectureSubject.Math => LectureSubjectKo.Math,
        ELectureSubject.Logic => LectureSubjectKo.Logic,
        ELectureSubject.Coding => LectureSubjectKo.Coding,
        ELectureSubject.Social => LectureSubjectKo.Social,
        ELectureSubject.Experimental => LectureSubjectKo.Experimental,
        ELectureSubject.Test => LectureSubjectKo.Test,
        _ => LectureSubjectKo.None,
    };
}
