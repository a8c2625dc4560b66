using R3;
using Tovana.DrissoLab;
using Tovana.Modules.Common.Plavo;
using Tovana.Modules.Common.Trovik;
using Tovana.Modules.Common.Wendo;
using Tovana.Stock;
using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.Kits.Tests;

/// <summary>What moves around the child, and how long it is seen.</summary>
public sealed class SceneryTests : GameTests
{
    public SceneryTests() => SceneBasics.Add();

    [Fact]
    public void AnEffectIsSeenToItsEndEachTime()
    {
        var effect = new Node("stage").Effect(Particles.Confetti);
        TrovikParticleUtility.Play(effect);
        Run(3);
        // Paper still flies when the stage is cleared again.
        Assert.True(effect.Count > 0);
        TrovikParticleUtility.Play(effect, new(100, 0, 0));
        Run(2.5f);
        Assert.True(effect.Node.IsSwitchedOn && effect.Count > 0);
        Run(3);
        Assert.False(effect.Node.IsSwitchedOn);
    }

    [Fact]
    public void APoolShowsOneEffectInManyPlacesAndTakesAllBack()
    {
        var pool = new Node("pool").Add<PlavoParticleComponentPool>(static pool => pool.prefab = new Node("origin").Effect(Particles.Burst));
        var played = Enumerable.Range(0, 7).Select(i => pool.PlayParticle(new(i * 100, 0, 0))).ToArray();
        Run(0.2f);
        Assert.All(played, static effect => Assert.True(effect.Count > 0));
        Run(2);
        Assert.All(played, static effect => Assert.False(effect.Node.IsSwitchedOn));
        Assert.Contains(pool.PlayParticle(default), played);
        // A copy outside the pool isn't missed by anybody, so it goes.
        var copy = DrissoUtil.SpawnPlayParticle(pool.prefab, new(50, 0, 0))!;
        Run(0.2f);
        Assert.Equal((true, 50), (copy.Count > 0, copy.Node.Position.X));
        Run(2);
        Assert.False(copy.IsAlive);
    }

    [Fact]
    public void RowsPassByWithoutEndOrGap()
    {
        var row = new Node("row");
        for (var i = 0; i < 3; i++)
            row.Picture(Pictures.Get("star"), default, 100);
        row.Add<PlavoInfiniteBackgroundScroll>();
        var end = new Node("end") { Position = new(-300, 0, 0) };
        var trees = Enumerable.Range(0, 4).Select(static i => new DrissoInfiniteFlowSlider.FlowTarget(new Node($"tree {i}") { Position = new(i * 200, 0, 0) })).ToList();
        var slider = new Node("trees").Add<DrissoInfiniteFlowSlider>(slider => slider.flows = [new(150, end, new(200, 0, 0), default, trees)]);
        slider.StartFlow();
        Game.Step();
        for (var i = 0; i < 20; i++)
        {
            Run(0.7f);
            AssertEvenly(100, row.Children.Select(static star => star.LocalPosition.X));
            AssertEvenly(200, trees.Select(static tree => tree.transform.Position.X));
        }

        static void AssertEvenly(float gap, IEnumerable<float> places)
        {
            var inOrder = places.Order().ToArray();
            Assert.All(inOrder.Zip(inOrder.Skip(1)), pair => Assert.Equal(gap, pair.Second - pair.First, 3f));
        }
    }

    [Fact]
    public void ALandscapeComesWithTheFingerAsFarAsItGoes()
    {
        var camera = Game.Screen.MainCamera!;
        var sky = new Node("sky");
        var land = new Node("land").Add<BackgroundDrag>(land => (land.worldCamera, land.skyBg, land.minPositionX, land.maxPositionX) = (camera, sky, -100, 900));
        land.Node.Add<BoxCollider>(static box => box.Size = new(5000));
        Game.Step();
        Drag(1500, 1100);
        Assert.Equal((400, 80), (camera.Node.Position.X, sky.Position.X));
        Drag(300, 1500);
        Assert.Equal(-100, camera.Node.Position.X);
        // With something else in the hand, the edge of the screen pulls, and that stays under the finger, which rests there.
        land.Node.Get<BoxCollider>()!.Enabled = false;
        var piece = new Node("piece") { Position = new(-60, 0, 0) }.Add<LoosePiece>(static piece => piece.GoesHome = false);
        piece.Node.Add<BoxCollider>(static box => box.Size = new(100));
        land.GoAlongWith(piece);
        Game.Step();
        Drag(1000, 1900, seconds: 2);
        Assert.InRange(camera.Node.Position.X, 180, 220);
        Assert.InRange(piece.Node.Position.X - camera.Node.Position.X, 900, 960);

        void Drag(float from, float to, float seconds = 0.1f)
        {
            Game.Input.Press(Input.Mouse, new(from, 540));
            Run(0.1f);
            Game.Input.Move(Input.Mouse, new(to, 540));
            Run(seconds);
            Game.Input.Release(Input.Mouse, new(to, 540));
            Run(0.1f);
        }
    }
}
