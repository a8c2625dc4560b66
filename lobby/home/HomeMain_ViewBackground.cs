namespace Tovana.Lobby.HomeMain.Views;

/// <summary>The place behind the days of the curriculum: each round has its own.</summary>
public sealed class HomeMain_ViewBackground : Component
{
    private const float FadeSeconds = 0.4f;

    private static readonly Lazy<Picture>[] s_places = [.. new[]
    {
        Backdrops.Meadow, Backdrops.Park.In(Season.Autumn), Backdrops.SnowField, Backdrops.FairyLand, Backdrops.DinosaurLand, Backdrops.UnderWater, Backdrops.Space,
    }.Select(static place => new Lazy<Picture>(place.ToPicture))];

    private Picture? _shown;

    /// <summary>Puts a background behind everything else of a view.</summary>
    public static HomeMain_ViewBackground Create(Component view)
    {
        var box = view.Box("Background").Fill();
        box.Node.SiblingIndex = 0;
        return box.Node.Add<HomeMain_ViewBackground>();
    }

    /// <summary>Shows the place of a code, "BG1" and so on; an unknown one counts as the first.</summary>
    public void OnCurriculumViewBackGroundChange(string? curriculumBackgroundType)
    {
        var index = Math.Max(0, CurriculumBackgroundType.values.ToList().IndexOf(curriculumBackgroundType ?? ""));
        if (_shown == s_places[index].Value)
            return;
        var before = Node.Children.ToArray();
        _shown = s_places[index].Value;
        var place = Node.Rect!.Image(new Sprite(_shown), CurriculumBackgroundType.values[index]).Place(Corner.Middle);
        if (before.Length == 0)
            return;
        // The old place stays below until the new one covers it.
        place.Color = Color.White.WithAlpha(0);
        place.FadeTo(1, FadeSeconds).OnComplete(() => Array.ForEach(before, static old => old.Destroy()));
    }
}
