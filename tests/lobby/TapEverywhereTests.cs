namespace Tovana.Lobby.Tests;

/// <summary>A child who taps and drags whatever there is, also the way out and the parents' corner, for ten minutes.</summary>
public sealed class TapEverywhereTests : RunningLobby
{
    private const float Seconds = 600, Patience = 60;

    protected override bool BeginsByItself => true;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void TheAppNeverFailsAndNeverLeavesTheChildWithoutAnythingToDo(int seed)
    {
        Restart(seed);
        var lastTarget = Game.Clock.RealTime;
        while (Game.Clock.RealTime < Seconds && Failures.Count == 0)
        {
            for (var i = 0; i < Game.Random.Range(3, 40); i++)
                Game.Step();
            var targets = Game.Input.FindTargets().Where(static target => target.IsReachable).ToArray();
            if (targets.Length > 0)
                lastTarget = Game.Clock.RealTime;
            else if (Game.Clock.RealTime - lastTarget > Patience)
                Assert.Fail($"Nothing can be touched since {lastTarget:0} s. There are: {string.Join(", ", Game.Scenes.All.Select(static scene => scene.Name))}");
            var move = targets.Length > 0 && Game.Random.Range(0, 4) > 0 ? Use(Game.Random.Pick(targets)) : Game.Input.Tap(Anywhere());
            while (!move.IsCompleted)
                Game.Step();
        }
        Assert.True(Game.Services.Find<IFamily>()!.Children.Sum(child => Game.Services.Find<IFamily>()!.LastPlayed(child.Id, 10).Count) > 2, "Hardly anything was played.");
    }

    private Task Use(PointerTarget target) =>
        target.Kind == PointerTargetKind.Drag ? Game.Input.Drag(target.Point, Anywhere()) : Game.Input.Tap(target.Point);

    private Vector2 Anywhere() => Game.Screen.Size * new Vector2(Game.Random.Range(0f, 1f), Game.Random.Range(0f, 1f));
}
