namespace Tovana.Contents.Coding.C0662;

/// <summary>A building that grows by one level with each load.</summary>
public sealed class C0662BuildingController : SiteMachine
{
    private const float UpgradeSeconds = 1;

    private readonly List<(Node Part, float Height)> _levels = [];
    private int _currentLevel;

    public bool CanUpgrade => _currentLevel < _levels.Count;

    /// <summary>How high it is now.</summary>
    public float Top => Node.Position.Y + _levels.Take(_currentLevel).Sum(static level => level.Height);

    /// <summary>Cuts a building into levels, from the ground up. None of them is there at first.</summary>
    /// <param name="size">Of the building in the scene, compared to its picture.</param>
    /// <param name="heights">Of the levels, in the picture.</param>
    public static C0662BuildingController Add(Node site, Picture whole, Vector2 at, float size, int order, params IReadOnlyList<float> heights)
    {
        var node = new Node("building", site) { LocalPosition = new(at, 0) };
        var building = node.Add<C0662BuildingController>();
        var bottom = 0f;
        foreach (var height in heights)
        {
            // It grows from its lower edge.
            var level = new Node("level", node) { LocalPosition = new(0, bottom * size, 0) };
            level.Picture(SitePictures.Level(whole, bottom, height), new(0, height * size / 2), height * size, order);
            level.IsSwitchedOn = false;
            building._levels.Add((level, height * size));
            bottom += height;
        }
        return building;
    }

    /// <summary>Uses a load. When all is finished, nothing comes of it.</summary>
    public void Upgrade()
    {
        if (CanUpgrade)
            Grow(_levels[_currentLevel++].Part).Forget();
    }

    public override void Reset()
    {
        _currentLevel = 0;
        foreach (var (part, _) in _levels)
            part.IsSwitchedOn = false;
        // What still grew isn't done.
        base.Reset();
    }

    private async Task Grow(Node level)
    {
        level.IsSwitchedOn = true;
        level.LocalScale = new(1, 0, 1);
        await Aloud(Move(() => level.LocalScale.Y, height => level.LocalScale = new(1, height, 1), 1, UpgradeSeconds).Finished(), C0662_SoundKey.C0662Building);
        if (level.IsSwitchedOn)
            SoundLoader.PlaySfxFromKey(C0662_SoundKey.C0662BuildingDone);
    }
}
