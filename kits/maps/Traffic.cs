namespace Tovana.Modules.Maps;

/// <summary>Others who travel over the land, too: again and again three of them pass the places that are seen just then, and are heard.</summary>
internal sealed class Traffic : Component
{
    private const float Height = 72, PassSeconds = 7, RestSeconds = 1.5f, RestOfCars = 3, Between = 0.9f, OutOfSight = 500, FarLane = 22;

    private SkeletonRenderer[] _travellers = [];
    private NumberMap _map = null!;
    private string _soundKey = "";
    private float _rest;

    /// <summary>How high the ways lie on which they go, seen from the map.</summary>
    private float[] _ways = [];

    /// <summary>They go from place to place, behind whatever stands there.</summary>
    public static void Add(NumberMap map, IEnumerable<SkeletonData> travellers, string soundKey) =>
        Add(map, travellers, soundKey, RestSeconds, [.. Enumerable.Range(0, map.Numbers.Rows).Select(static row => -row * NumberMap.RowsApart)], order: -5);

    /// <summary>They drive between the rows, before the gardens. The child's own vehicle passes before them.</summary>
    public static void AddToStreets(NumberMap map, IEnumerable<SkeletonData> travellers, string soundKey) =>
        Add(map, travellers, soundKey, RestOfCars, [.. Enumerable.Range(0, map.Numbers.Rows + 1).Select(static street => ((0.5f - street) * NumberMap.RowsApart) + FarLane)], order: 15);

    private static void Add(NumberMap map, IEnumerable<SkeletonData> travellers, string soundKey, float rest, float[] ways, int order)
    {
        var node = new Node("traffic", map.Node);
        var figures = travellers.Select(traveller => node.Figure(traveller, default, height: Height, order: order)).ToArray();
        node.Add<Traffic>(traffic => (traffic._map, traffic._travellers, traffic._soundKey, traffic._rest, traffic._ways) = (map, figures, soundKey, rest, ways));
    }

    protected override void OnCreate()
    {
        foreach (var traveller in _travellers)
            traveller.Node.IsSwitchedOn = false;
    }

    protected override void OnStart()
    {
        foreach (var traveller in _travellers)
            traveller.State.Set(0, "move", loop: true);
        Travel().Forget();
    }

    private async Task Travel()
    {
        while (true)
        {
            SoundLoader.PlaySfxFromKey(_soundKey);
            Pass();
            await Wait.Seconds(PassSeconds + _rest, Lifetime.Token);
        }
    }

    /// <summary>Each takes a way of its own, and every other one comes from the right.</summary>
    private void Pass()
    {
        var camera = Game.Screen.MainCamera!;
        var view = camera.Node.Position;
        var far = (camera.HeightAt() * camera.Aspect / 2) + OutOfSight;
        var ways = _ways.Select(way => _map.Node.Position.Y + way).OrderBy(y => MathF.Abs(y - view.Y));
        foreach (var (i, (traveller, y)) in _travellers.Select(static traveller => traveller.Node).Zip(ways).Index())
        {
            var side = i % 2 == 0 ? 1 : -1;
            traveller.IsSwitchedOn = true;
            traveller.LocalScale = new(side, 1, 1);
            traveller.Position = new(view.X - (side * far), y - (Height / 2), 0);
            traveller.MoveXTo(view.X + (side * far), PassSeconds - (i * Between)).Ease(Ease.Linear).After(i * Between);
        }
    }
}
