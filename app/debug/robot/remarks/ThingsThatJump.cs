using Tovana.Stock;

namespace Tovana.SchoolDebug.Robot;

/// <summary>Whether what a child sees while a cover goes is still there, and in its place, when the stage begins.</summary>
internal sealed class ThingsThatJump : Onlooker
{
    /// <summary>Whoever sets off at the beginning doesn't come that far meanwhile.</summary>
    private const int FramesOfABeginning = 3;
    private const float Jump = 60;

    /// <summary>What is paler, or smaller, is hardly seen.</summary>
    private const float Pale = 0.3f, Small = 40;

    private readonly List<(Renderer Thing, Rect Place)> _seen = [];
    private bool _isOver;

    public ThingsThatJump(Game game, Remarks remarks) : base(game, remarks) => Watch().Forget();

    public override void Conclude()
    {
        _isOver = true;
        _seen.Clear();
    }

    private async Task Watch()
    {
        while (!_isOver)
        {
            await Wait.EndOfNextFrame();
            if (Lecture is not ShareData { currentStageData: StageBase { IsCompleted: false } stage })
                continue;
            if (!stage.IsOn)
            {
                Remember();
            }
            else if (_seen.Count > 0)
            {
                await Wait.Frames(FramesOfABeginning);
                Compare();
                _seen.Clear();
            }
        }
    }

    private void Remember()
    {
        _seen.Clear();
        if (SceneTransitionManager.Instance.IsCovered || Game.Screen.MainCamera is not { } camera)
            return;
        var view = Rect.Around(camera.Node.Position.AsVector2(), new Vector2(Game.Screen.Width / Screen.Height, 1) * camera.HeightAt());
        foreach (var thing in Game.Scenes.FindAll<Renderer>(Among.Active))
            if (IsSeen(thing) && thing.Bounds is { Width: > Small, Height: > Small } place && view.Contains(place.Center)
                && thing.Node.FindAbove<Panorama>() is null && thing.Node.FindAbove<StageBase>() is { IsCompleted: false })
                _seen.Add((thing, place));
    }

    private void Compare()
    {
        var moves = _seen.Where(static seen => seen.Thing.IsAlive).Select(static seen => seen.Thing.Bounds.Center - seen.Place.Center).OrderBy(static move => move.LengthSquared()).ToArray();
        // Where stages slide, all come to rest together.
        var together = moves.Length > 0 ? moves[moves.Length / 2] : default;
        foreach (var (thing, place) in _seen)
            if (!thing.IsAlive || !IsSeen(thing))
                Doubt(Stage, $"{(thing.IsAlive ? NameOf(thing.Node) : "Something")} is seen while the cover goes, and is gone when the stage begins.");
            else if (Vector2.Distance(thing.Bounds.Center, place.Center + together) > Jump)
                Doubt(Stage, $"{NameOf(thing.Node)} jumps when the stage begins.");
    }

    private static bool IsSeen(Renderer thing) => thing.Enabled && thing.Node.IsActive && thing.Color.A > Pale;
}
