using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Contents.Exp.E1263;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>The song that a child writes for the band, and the candles that it blows out.</summary>
public sealed class TurtleBandTests : IDisposable
{
    private readonly LectureRun _run = new(new E1263Scene());

    private static E1263Stage8? Song => Game.Current.Scenes.FindAll<E1263Stage8>().FirstOrDefault(static stage => stage.Interact is { CanInteract: true });

    private static E1263Stage10? Party => Game.Current.Scenes.FindAll<E1263Stage10>().FirstOrDefault();

    public void Dispose() => _run.Dispose();

    [Fact]
    public void ABlockTakesThePlaceOfAnotherAndWhatIsDroppedBesideTheSongGoesBack()
    {
        _run.Open();
        using var here = _run.Game.Enter();
        new Robot(_run.Game, PlayStyle.Right).PlayUntil(static () => Song is not null);
        var (song, box) = (Song!, Song!.turtleList[0].Score[4]);

        _run.Game.Carry(song.buttonList[0].Offered.Node, box.Node.Position);
        Assert.Equal([E1263CodingType.Triangle], Shapes(box));
        _run.Game.Carry(song.buttonList[3].Offered.Node, box.Node.Position);
        Assert.Equal([E1263CodingType.Pentagon], Shapes(box));
        _run.Game.Carry(song.buttonList[1].Offered.Node, new(0, 250, 0));
        _run.Game.Carry(box.Pieces[0].Node, new(0, 250, 0));

        Assert.Empty(box.Pieces);
        Assert.All(song.buttonList, static button => Assert.Single(button.Node.FindAll<E1263CodingItem>()));
        Assert.False(song.confirmButton.IsSwitchedOn);
        Assert.Empty(_run.Failures);
    }

    /// <summary>A microphone that can't be opened holds nobody up.</summary>
    [Theory]
    [InlineData(0.05f, false)]
    [InlineData(0.3f, true)]
    [InlineData(null, true)]
    public void ALoudBreathBlowsTheCandlesOut(float? loudness, bool goOut)
    {
        _run.Open();
        using var here = _run.Game.Enter();
        new Robot(_run.Game, PlayStyle.Right).PlayUntil(static () => Party is not null);
        var party = Party!;
        var breath = new float[SoundClip.StandardRate];
        breath.AsSpan(0, breath.Length / 10).Fill(loudness ?? 0);
        _run.Game.Services.Set<ISoundInput>(loudness is null ? new Broken() : new HeardSound(new SoundClip("breath", breath)));
        _run.Game.StepUntil(() => party.Interact is { CanInteract: true }, 20);
        Assert.Equal(goOut, _run.Game.StepUntil(() => party.Interact is { CanInteract: false }, 15));
        Assert.Equal(!goOut, party.record.IsListening);
        Assert.Empty(_run.Failures);
    }

    private sealed class Broken : ISoundInput
    {
        public IReadOnlyList<string> Devices => ["broken"];

        public bool Start(string device, int rate) => false;

        public int Read(Span<float> samples) => 0;

        public void Stop()
        {
        }
    }

    private static E1263CodingType[] Shapes(DropPlace box) => [.. box.Pieces.Cast<E1263CodingItem>().Select(static block => block.Shape)];
}
