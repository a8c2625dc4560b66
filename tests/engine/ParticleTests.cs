namespace Tovana.Engine.Tests;

public sealed class ParticleTests : GameTests
{
    private static readonly ParticleSettings s_burst = new()
    {
        Looks = [Picture.Draw("dot", 10, 10, painter => painter.Fill(Shape.Circle(5), Color.White))],
        Bursts = [new(0, 10), new(0.5f, 5)],
        Speed = 100,
        Life = 0.8f,
    };

    [Fact]
    public void ParticlesPlayWhenTheirNodeWakesAndEndWithTheLastOfThem()
    {
        var system = Make(s_burst);
        Game.Step();
        Assert.Equal(10, system.Count);
        Run(0.6f);
        Assert.Equal(15, system.Count);
        Run(0.5f);
        Assert.Equal((5, true), (system.Count, system.IsPlaying));
        Run(0.5f);
        Assert.Equal((0, false), (system.Count, system.IsPlaying));
        system.Node.IsSwitchedOn = false;
        system.Node.IsSwitchedOn = true;
        Game.Step();
        Assert.Equal(10, system.Count);
    }

    [Fact]
    public void StoppingLetsThemFinishOrClearsThemWithOrWithoutChildren()
    {
        var parent = Make(s_burst with { Loops = true, Rate = 60 });
        var child = Make(s_burst with { Loops = true, Rate = 60 }, parent.Node);
        Run(0.2f);
        parent.Stop(withChildren: false);
        var left = parent.Count;
        Run(0.2f);
        Assert.Equal(left, parent.Count);
        Assert.True(child.Count > left);
        parent.Stop(clear: true);
        Assert.Equal((0, 0), (parent.Count, child.Count));
        Assert.False(parent.IsPlaying || child.IsPlaying);
    }

    [Fact]
    public void TheyStandStillWhileTheGameIsPausedAndJumpAheadWhenAsked()
    {
        var system = Make(s_burst);
        Game.Clock.TimeScale = 0;
        Run(0);
        Game.Step();
        Assert.Equal(0, system.Count);
        Game.Clock.TimeScale = 1;
        system.SetFirstBurst(3);
        system.Simulate(0.6f);
        Run(1);
        Assert.Equal((8, true), (system.Count, system.IsPaused));
        system.Play();
        Run(0.3f);
        Assert.Equal(5, system.Count);
    }

    [Fact]
    public void WhatWasPlayedOnceTakesItsNodeAwayWithTheLastParticle()
    {
        var node = s_burst.PlayAt(new Vector3(5, 5, 0)).Node;
        Make(s_burst with { Delay = 1 }, node);
        Run(2);
        Assert.True(node.Alive());
        Run(1);
        Assert.False(node.Alive());
        Assert.Empty(Failures);
    }

    [Fact]
    public void ATrailStaysWhereItIsWhileItsNodeMovesOn()
    {
        new Node("camera").Add<Camera>();
        var system = Make(s_burst with { StaysBehind = true, Speed = 0, Size = 60, Life = 10 });
        Game.Step();
        system.Node.Position = new Vector3(500, 0, 0);
        Game.Step();
        using var picture = Game.Screen.TakePicture(1080);
        Assert.Equal((Color.White, Color.Black), (picture.GetPixel(960, 540), picture.GetPixel(1460, 540)));
    }

    [Theory]
    [InlineData(CanvasMode.Camera), InlineData(CanvasMode.Overlay)]
    public void OnACanvasTheyLieOverItsPictures(CanvasMode mode)
    {
        new Node("camera").Add<Camera>();
        var canvas = UiNodes.Canvas("canvas", mode);
        canvas.Panel(Color.Rgb(0xFF0000)).Fill();
        Make(s_burst with { Speed = 0, Size = 60 }, canvas.Node).Node.LocalPosition = new Vector3(300, 0, 0);
        Game.Step();
        using var picture = Game.Screen.TakePicture(1080);
        Assert.Equal((Color.White, Color.Rgb(0xFF0000)), (picture.GetPixel(1260, 540), picture.GetPixel(960, 540)));
    }

    [Fact]
    public void AThousandParticlesAllocateNothing()
    {
        Make(s_burst with { Bursts = [new(0, 1000)], Life = 100 });
        Run(0.1f);
        Assert.Equal(0, Allocation.Of(() =>
        {
            for (var i = 0; i < 100; i++)
                Game.Particles.Advance(0.01f);
        }));
    }

    private static ParticleSystem Make(ParticleSettings settings, Node? parent = null) =>
        new Node("particles", parent).Add<ParticleSystem>(system => system.Settings = settings);
}
