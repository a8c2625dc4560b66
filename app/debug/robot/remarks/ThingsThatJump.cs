using Tovana.Stock;

namespace Tovana.SchoolDebug.Robot;

/// <summary>Whether what a child sees while a cover goes is still there, and in its place, when the stage begins.</summary>
internal sealed class ThingsThatJump : Onlooker
{
    private const int FramesOfABeginning = 3;
    private const float Jump = 60;

    /// <summary>What is paler, or smaller, is hardly seen.</summary>
    private const float Pale = 0.3f, Small = 40;

    private readonly List<(Renderer Thing, Vector2 Place)> _seen = [];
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
                continue;
            }
            for (var frames = 0; frames < FramesOfABeginning && _seen.Count > 0; frames++)
            {
                Compare();
                await Wait.EndOfNextFrame();
            }
            _seen.Clear();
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
                _seen.Add((thing, place.Center));
    }

    /// <summary>From one frame to the next: whoever glides comes less far.</summary>
    private void Compare()
    {
        var moves = _seen.Where(static seen => seen.Thing.IsAlive).Select(static seen => seen.Thing.Bounds.Center - seen.Place).OrderBy(static move => move.LengthSquared()).ToArray();
        // Where stages slide, all come to rest together.
        var together = moves.Length > 0 ? moves[moves.Length / 2] : default;
        for (var i = _seen.Count - 1; i >= 0; i--)
        {
            var (thing, place) = _seen[i];
            if (thing.IsAlive && IsSeen(thing))
            {
                var now = thing.Bounds.Center;
                _seen[i] = (thing, now);
                if (Vector2.Distance(now, place) <= Jump || Vector2.Distance(now, place + together) <= Jump)
                    continue;
                Doubt(Stage, $"{NameOf(thing.Node)} jumps when the stage begins.");
            }
            else
            {
                Doubt(Stage, $"{(thing.IsAlive ? NameOf(thing.Node) : "Something")} is seen while the cover goes, and is gone when the stage begins.");
            }
            _seen.RemoveAt(i);
        }
    }

    private static bool IsSeen(Renderer thing) => thing.Enabled && thing.Node.IsActive && thing.Color.A > Pale;
}
