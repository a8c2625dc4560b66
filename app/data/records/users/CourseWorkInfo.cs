namespace Tovana.Common.Script.Manager.GameData;

/// <summary>A picture that the child made in a lecture.</summary>
public sealed class CourseWorkInfo
{
    public int id { get; set; }
    public string? title { get; set; }
    public string? subject { get; set; }
    public int day { get; set; }
    public int order { get; set; }

    /// <summary>Where the picture can be fetched.</summary>
    public string? imagePath { get; set; }
    public string? registerDate { get; set; }

    /// <summary>The picture's own number.</summary>
    public int uniqueKey { get; set; }

    /// <summary>The list from which the lecture was played.</summary>
    public string? type { get; set; }
}
