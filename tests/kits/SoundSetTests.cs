using Tovana.VaskLab;

namespace Tovana.Kits.Tests;

/// <summary>A lecture's own sounds.</summary>
public sealed class SoundSetTests : RunningApp
{
    private readonly List<string> _heard = [];

    [Fact]
    public void EachSoundKeepsToItsKindAndEndsWithTheLecture()
    {
        foreach (var key in new[] { "task", "again", "praise", "bell" })
            Game.Assets.Add(key, () => new SoundClip(key, new float[SoundClip.StandardRate * 2]));
        Game.Sound.Started += sound => _heard.Add(sound.Clip.Name);
        var sounds = new Node("sounds").Add<Sounds>();
        Assert.Equal(-1, sounds.Task.Length);
        End(sounds.InitAndLoad());
        Assert.Equal((2, -1), (sounds.Task.Length, sounds.Missing.Length));
        sounds.Missing.Play();
        sounds.Task.Play();
        Step(0.5f);
        sounds.Again.Play();
        sounds.Bell.PlayRepeat(3, 1);
        Step(0.5f);
        sounds.Praise.Play();
        Assert.Equal(["task", "bell", "praise"], _heard);
        Step(3);
        sounds.Node.Destroy();
        Step(5);
        Assert.Equal(["task", "bell", "praise", "bell"], _heard);
        Assert.Contains("nothing", Assert.Single(Failures));
        Failures.Clear();
    }

    private sealed class Sounds : VaskStudySoundBase
    {
        public Sounds() => (Missing, Task, Again, Praise, Bell) = (_SFX("nothing"), _NarSkippable("task"), _NarSkippable("again"), _NarStoppable("praise"), _SFX("bell"));

        public VaskSoundClipBase Missing { get; }
        public VaskSoundClipBase Task { get; }
        public VaskSoundClipBase Again { get; }
        public VaskSoundClipBase Praise { get; }
        public VaskSoundClipBase Bell { get; }

        public override VaskBGMInfo? GetBgmInfo() => null;
    }
}
