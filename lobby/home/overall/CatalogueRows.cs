namespace Tovana.Lobby.HomeMain.Views.OverAllView;

/// <summary>Lays out a subject of the catalogue, group by group.</summary>
public static class CatalogueRows
{
    private const int Surprises = 3;

    private static readonly SkeletonData[] s_friends = [Cast.Zerodavi, Cast.Vezez, Cast.Dozo, Cast.Vezo, Cast.Rudov, Cast.Bimo, Cast.Vovev];

    /// <summary>The rows for a category, such as "Logic" or "Math/Number". Of what can't be played yet only the next few are there.</summary>
    /// <param name="list">The lectures for an age.</param>
    /// <param name="category">The subject, and for mathematics its part.</param>
    /// <param name="columns">How many cards stand side by side.</param>
    public static List<CatalogueRow> Create(OverAllList? list, string category, int columns)
    {
        var names = category.Split('/');
        var chapters = list is null ? [] : names.Length > 1 ? list.GetMathSubCategorySubjectGroups(names[1]) : list.GetSubjectGroups(category);
        var surprises = chapters.SelectMany(GetCoursesOrEmpty).SelectMany(static group => group.Courses).Where(StillToCome.IsStillToCome).Take(Surprises).ToHashSet();
        var rows = new List<CatalogueRow>();
        foreach (var (i, chapter) in chapters.Index())
        {
            var lectures = GetCoursesOrEmpty(chapter).SelectMany(group => RowsOf(group.Title, group.Courses, surprises, columns)).ToArray();
            // A part of mathematics is named in the head of the view.
            if (lectures.Length > 0 && names.Length == 1 && chapter.groups is { Count: > 0 })
                rows.Add(new(chapter.groupTitle, [], Chapter: NumberIn(chapter.groupImage) ?? (i + 1), Category: chapter.category));
            rows.AddRange(names.Length > 1 ? lectures : lectures.Select((row, j) => row.Lectures.Count < columns && row.Title is not null ? row with { Friend = s_friends[(i + j) % s_friends.Length] } : row));
        }
        return rows;
    }

    private static IEnumerable<CatalogueRow> RowsOf(string? title, IEnumerable<SceneDataInfo> courses, HashSet<SceneDataInfo> surprises, int columns) => courses
        .Where(lecture => !lecture.IsStillToCome() || surprises.Contains(lecture)).OrderBy(StillToCome.IsStillToCome)
        .Chunk(columns).Select((row, i) => new CatalogueRow(i == 0 ? title ?? "" : null, row));

    /// <summary>A chapter's picture is named by four letters and a number.</summary>
    private static int? NumberIn(string? groupImage) => groupImage is { Length: > 4 } && int.TryParse(groupImage.AsSpan(4), out var number) && number > 0 ? number : null;

    /// <summary>The groups within a chapter; one that isn't divided is a group itself.</summary>
    private static IEnumerable<(string? Title, IEnumerable<SceneDataInfo> Courses)> GetCoursesOrEmpty(SubjectGroup chapter) => chapter.groups is { Count: > 0 } groups
        ? groups.Select(static group => (group.groupTitle, group.courses.AsEnumerable<SceneDataInfo>()))
        : [(chapter.groupTitle, chapter.courses)];
}
