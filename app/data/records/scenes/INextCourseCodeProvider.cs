namespace Tovana.Common.Script.Manager.GameData;

/// <summary>Knows what to offer after a lecture.</summary>
public interface INextCourseCodeProvider
{
    string? NextCourseCode { get; set; }
}
