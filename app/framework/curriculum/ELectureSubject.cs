namespace Tovana.Common.Utils;

/// <summary>What a lecture is about.</summary>
public enum ELectureSubject
{
    None,
    Math,
    Logic,
    Coding,
    Social,
    Experimental,
    Test,
    Common,
}
