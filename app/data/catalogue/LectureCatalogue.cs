using System.Globalization;

namespace Tovana.Common.Script.Manager.GameData;

/// <summary>
/// Every lecture, from the lists beside this file: a line each, below the name of its group. Mathematics and the lab are divided into chapters
/// first, whose names follow a "=". Days and rows of the home screen are lists of codes, below the age for which they are. What all these are
/// called stands in the texts of each language, under their names and codes.
/// </summary>
public static class LectureCatalogue
{
    private const string ListEnding = ".lectures", DaysName = "curriculum.days", SeriesName = "series.list";

    private static readonly Dictionary<string, EKidLevel> s_levels = ReadRows(DaysName).SelectMany(static row => row.Codes.Select(code => (code, row.Level))).ToDictionary();

    /// <summary>The groups in the order of the lists, each with its lectures.</summary>
    public static IReadOnlyList<IGrouping<CatalogueGroup, CatalogueLecture>> Groups { get; } = [.. TextSheet.Names(ListEnding).SelectMany(ReadList).GroupBy(static lecture => lecture.Group)];

    /// <summary>All lectures in the order of their numbers.</summary>
    public static IReadOnlyList<CatalogueLecture> Lectures { get; } = [.. Groups.SelectMany(static group => group).OrderBy(static lecture => lecture.Id)];

    private static readonly Dictionary<string, CatalogueLecture> s_byCode = Lectures.ToDictionary(static lecture => lecture.Code);

    /// <summary>The days of all courses, from the first on.</summary>
    public static IReadOnlyList<CatalogueSeries> Days { get; } = Rows(DaysName);

    /// <summary>What children ask for: rows of the home screen.</summary>
    public static IReadOnlyList<CatalogueSeries> Series { get; } = Rows(SeriesName);

    private static readonly Dictionary<string, CatalogueSeries> s_dayByStart = Days.ToDictionary(static day => day.Lectures[0].Code);

    public static CatalogueLecture? Find(string? code) => code is null ? null : s_byCode.GetValueOrDefault(code);

    /// <summary>What a day with these lectures is called: as in the course, or else like the group of the first one.</summary>
    public static string TitleOfDay(IReadOnlyList<CatalogueLecture> lectures) =>
        s_dayByStart.GetValueOrDefault(lectures[0].Code) is { } day && day.Lectures.SequenceEqual(lectures) ? day.Title : lectures[0].Group.Title;

    /// <summary>What a lecture is called in the chosen language.</summary>
    public static string TitleOf(SceneDataInfo lecture) => Find(lecture.courseCode)?.Title ?? lecture.title;

    private static CatalogueSeries[] Rows(string name) => [.. ReadRows(name).Select(static row => new CatalogueSeries(row.Level, row.Name, [.. row.Codes.Select(static code => s_byCode[code])]))];

    private static IEnumerable<(EKidLevel Level, string Name, string[] Codes)> ReadRows(string name)
    {
        var level = EKidLevel.FourAge;
        foreach (var cells in TextSheet.Read(name))
        {
            if (cells is [['=', .. var age]])
                level = KidLevel.ToEKidLevel(age.Trim());
            else
                yield return (level, cells[0], cells[1].Split(' '));
        }
    }

    private static IEnumerable<CatalogueLecture> ReadList(string name)
    {
        var (chapter, group) = ((string?)null, new CatalogueGroup("", null));
        foreach (var cells in TextSheet.Read(name))
        {
            if (cells is [['=', .. var words]])
                chapter = words.Trim();
            else if (cells is [var title])
                group = new(title, chapter);
            else
                yield return new(Number(cells[0]), cells[1], cells[2], Enum.Parse<CardColor>(cells[3], ignoreCase: true), Number(cells[4]), s_levels.GetValueOrDefault(cells[1], EKidLevel.SixAge), group);
        }
    }

    private static int Number(string cell) => int.Parse(cell, CultureInfo.InvariantCulture);
}
