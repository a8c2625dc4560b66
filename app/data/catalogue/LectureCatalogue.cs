using System.Globalization;

namespace Tovana.Common.Script.Manager.GameData;

/// <summary>
/// Every lecture that there is or will be, from the lists beside this file: a line each, below the title of its group.
/// </summary>
public static class LectureCatalogue
{
    private const string ListEnding = ".lectures";

    /// <summary>The groups in the order of the lists, each with its lectures.</summary>
    public static IReadOnlyList<IGrouping<CatalogueGroup, CatalogueLecture>> Groups { get; } = [.. ReadLectures().GroupBy(static lecture => lecture.Group)];

    /// <summary>All lectures in the order of their numbers, in which children meet them.</summary>
    public static IReadOnlyList<CatalogueLecture> Lectures { get; } = [.. Groups.SelectMany(static group => group).OrderBy(static lecture => lecture.Id)];

    private static readonly Dictionary<string, CatalogueLecture> s_byCode = Lectures.ToDictionary(static lecture => lecture.Code);

    public static CatalogueLecture? Find(string? code) => code is null ? null : s_byCode.GetValueOrDefault(code);

    private static IEnumerable<CatalogueLecture> ReadLectures()
    {
        var group = new CatalogueGroup(default);
        foreach (var cells in TextSheet.Names(ListEnding).SelectMany(TextSheet.Read))
        {
            if (cells.Length == 2)
                group = new(new(cells[0], cells[1]));
            else
                yield return new(int.Parse(cells[0], CultureInfo.InvariantCulture), cells[1], new(cells[2], cells[3]), cells[4], Enum.Parse<CardColor>(cells[5], ignoreCase: true), group);
        }
    }
}
