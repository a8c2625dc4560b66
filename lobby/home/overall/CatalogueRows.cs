namespace Tovana.Lobby.HomeMain.Views.OverAllView;

/// <summary>Lays out a subject of the catalogue, group by group.</summary>
public static class CatalogueRows
{
    private const int Surprises = 3;

    /// <summary>The rows for a category, such as "Logic" or "Math/Number". Of what can't be played yet only the next few are there.</summary>
    /// <param name="list">The lectures for an age.</param>
    /// <param name="category">The subject, and for mathematics its part.</param>
    /// <param name="columns">How many cards stand side by side.</param>
    public static List<CatalogueRow> Create(OverAllList? list, string category, int columns)
    {
        var groups = list is null ? [] : category.Split('/') is [_, var part] ? list.GetMathSubCategorySubjectGroups(part) : list.GetSubjectGroups(category);
        var all = groups.SelectMany(GetCoursesOrEmpty).ToArray();
        var surprises = all.SelectMany(static group => group.Courses).Where(StillToCome.IsStillToCome).Take(Surprises).ToHashSet();
        var rows = new List<CatalogueRow>();
        foreach (var (title, courses) in all)
        {
            var shown = courses.Where(lecture => !lecture.IsStillToCome() || surprises.Contains(lecture)).OrderBy(StillToCome.IsStillToCome).ToArray();
            rows.AddRange(shown.Chunk(columns).Select((row, i) => new CatalogueRow(i == 0 ? title ?? "" : null, row)));
        }
        return rows;
    }

    /// <summary>The groups within a chapter; one that isn't divided is a group itself.</summary>
    private static IEnumerable<(string? Title, IEnumerable<SceneDataInfo> Courses)> GetCoursesOrEmpty(SubjectGroup chapter) => chapter.groups is { Count: > 0 } groups
        ? groups.Select(static group => (group.groupTitle, group.courses.AsEnumerable<SceneDataInfo>()))
        : [(chapter.groupTitle, chapter.courses)];
}
