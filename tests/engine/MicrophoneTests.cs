namespace Tovana.Engine.Tests;

/// <summary>A microphone and a camera whose devices are a sound and pictures.</summary>
public sealed class MicrophoneTests : IDisposable
{
    private readonly Game _game = new();
    private readonly Game.Scope _here;

    public MicrophoneTests() => _here = _game.Enter();

    public void Dispose()
    {
        _here.Dispose();
        _game.Dispose();
    }

    [Fact]
    public void ARecordingFillsInTheGamesTimeAndEndsWithItsClip()
    {
        _game.Services.Set<ISoundInput>(new HeardSound(new SoundClip("voice", [.. Enumerable.Range(1, 500).Select(static i => i / 1000f)], 1, 1000)));
        var microphone = _game.Services.Get<Microphone>();
        var clip = microphone.Start(seconds: 0.4f, rate: 2000);
        _game.Clock.TimeScale = 0;
        _game.Step(0.05f);
        _game.Step(0.05f);
        Assert.Equal((true, 200, 0.1f, 0f), (microphone.IsRecording, microphone.Position, clip.Samples[199], clip.Samples[200]));
        _game.Step(1);
        Assert.Equal((false, 800, 0.4f), (microphone.IsRecording, microphone.Position, clip.Samples[799]));

        var loop = microphone.Start(loops: true, seconds: 0.1f, rate: 1000);
        _game.Step(0.15f);
        Assert.Equal((50, 0.15f, 0.051f), (microphone.Position, loop.Samples[49], loop.Samples[50]));
        microphone.Stop();
        _game.Step(1);
        Assert.Equal(50, microphone.Position);
    }

    [Fact]
    public void WithoutADeviceThereIsSilenceInsteadOfAnEndlessWait()
    {
        using var microphone = new Microphone();
        var clip = microphone.Start(seconds: 1, rate: 1000);
        Assert.True(_game.StepUntil(() => microphone.Position > 100, 1));
        Assert.All(clip.Samples, static sample => Assert.Equal(0, sample));
        Assert.Empty(Microphone.Devices);
    }

    [Fact]
    public void AWebcamShowsTheNewestPicture()
    {
        using var webcam = new Webcam(picturesPerSecond: 10);
        Assert.False(webcam.Play());
        _game.Services.Set<IWebcamInput>(new SeenPicture(static time => new Texture(2, 1, [new((byte)(time * 100), 0, 0), new(0, 0, 255)])));
        Assert.True(webcam.Play());
        var sprite = new Sprite(webcam.Texture);
        _game.Step(0.05f);
        Assert.Equal((true, 2, 5), (webcam.DidUpdateThisFrame, webcam.Texture.Width, (int)webcam.Texture.GetPixels()[0].R));
        _game.Step(0.05f);
        Assert.False(webcam.DidUpdateThisFrame);
        _game.Step(0.1f);
        Assert.Equal(20, sprite.Texture!.GetPixels()[0].R);
    }
}
