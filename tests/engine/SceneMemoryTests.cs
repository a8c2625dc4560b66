using System.Runtime.CompilerServices;

namespace Tovana.Engine.Tests;

/// <summary>Scenes come and go all day long.</summary>
public sealed class SceneMemoryTests : GameTests
{
    private const int Changes = 100;

    [Fact]
    public void AHundredScenesLeaveNothingBehind()
    {
        using var surface = new BitmapSurface(192, 108);
        Game.Screen.Surface = surface;
        Game.Assets.Add("meadow", static () => new SceneSource("meadow", static _ => Build()));
        var scenes = new List<WeakReference>();
        for (var i = 0; i < Changes; i++)
            scenes.Add(Visit());
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        // The last one may still be in the hands of the frame that ended it.
        Assert.InRange(scenes.Count(static scene => scene.IsAlive), 0, 1);
    }

    private static void Build()
    {
        new Node("camera").Add<Camera>().Node.Add<ColliderCaster>();
        for (var i = 0; i < 20; i++)
        {
            var flower = new Node("flower") { LocalPosition = new(i * 10, 0, 0) };
            // A picture may know the scene that it was made for.
            flower.Add<SpriteRenderer>(renderer => renderer.Sprite = new Sprite(Picture.Draw("flower", 40, 40, p => p.Fill(Shape.Circle(20), renderer.Color))));
            flower.Add<BoxCollider>();
            flower.MoveTo(new Vector2(0, 100), 10).Repeat();
            Wait.Seconds(1000, flower.Lifetime.Token).Forget();
        }
    }

    // Apart, so that no variable of the test keeps the scene alive.
    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference Visit()
    {
        var loading = Game.Scenes.Load("meadow");
        Game.StepUntil(() => loading.IsCompleted);
        Game.Input.Press(0, new(960, 540));
        Game.Step();
        Game.Input.Release(0, new(960, 540));
        Game.Step();
        var scene = Game.Scenes.Find("meadow")!;
        Game.Scenes.Unload(scene);
        Game.Step();
        Game.Step();
        return new WeakReference(scene);
    }
}
