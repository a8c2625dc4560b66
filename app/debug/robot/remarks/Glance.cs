namespace Tovana.SchoolDebug.Robot;

/// <summary>How everything in the scene looks at a moment: enough to tell whether something has changed.</summary>
internal readonly struct Glance
{
    private readonly Dictionary<object, int> _looks;

    private Glance(Dictionary<object, int> looks) => _looks = looks;

    public static Glance At(Game game) => new(game.Scenes.FindAll<IColored>().ToDictionary(static part => (object)part, LookOf));

    /// <summary>Whether something came, went or changed that had rested between two earlier glances.</summary>
    public bool ShowsNewsSince(Glance earlier, Glance before)
    {
        if (earlier._looks is null || before._looks.Count != _looks.Count)
            return true;
        foreach (var (part, look) in _looks)
            if (!before._looks.TryGetValue(part, out var old) || (old != look && earlier._looks.TryGetValue(part, out var older) && older == old))
                return true;
        return false;
    }

    /// <summary>What looks different, or is new.</summary>
    public IEnumerable<object> ChangedSince(Glance before) =>
        _looks.Where(look => !before._looks.TryGetValue(look.Key, out var old) || old != look.Value).Select(static look => look.Key);

    /// <summary>Figures always breathe: what counts is where they are and what they do.</summary>
    private static int LookOf(IColored part) => HashCode.Combine(((Component)part).Node.World, part.Color, part switch
    {
        ISkeletonView figure => HashCode.Combine(figure.State.Current(), figure.State.Current(1), figure.Skeleton.ScaleX),
        SpriteRenderer sprite => HashCode.Combine(sprite.Sprite, sprite.Size, sprite.FlipX),
        IText text => HashCode.Combine(text.Text, text.ShownLetters),
        _ => 0,
    });
}
