/*
 * Fills a debug scene with four pieces about sound, each a method that puts its buttons and things
 * on the KitStage it is given. The scene keeps no state: what a button needs later is captured by
 * its lambda. Clips come from SoundStock by name, from a common sound's key, or are calculated on
 * the spot to feed the dancing bars. Loading is asynchronous and started without waiting, so a
 * piece is on show before its clip has come.
 */
using Tovana.Common.Script.Manager.Sound;

namespace Tovana.SchoolDebug.Kits;

public sealed class TT457Scene : KitScene
{
    public override string Title => "Sounds as one set, and bars that dance to them";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces => [("VaskStudySoundBase", ShowSet), ("DrissoAudioVisualizer", ShowBars), ("GorlundSoundUtil", ShowClips), ("SoundManager: common sounds", ShowCommon)];

    private static void ShowSet(KitStage stage)
    {
        var sounds = stage.Table.Add<PenSounds>();
        sounds.InitAndLoad().Forget();
        // Pen is read when the button is pressed, not when it is made, because OnCreate sets it
        // only later.
        stage.Button("once", () => sounds.Pen.Play());
        stage.Button("three times", () => sounds.Pen.PlayRepeat(3, 0.2f));
        stage.Button("softly", () => sounds.Pen.PlayVol(0.3f));
    }

    private static void ShowCommon(KitStage stage)
    {
        stage.Text = "They are there in every scene.";
        stage.Button("as an effect", static () => SoundManager.Instance.CommonPlayFromKey(CommonSoundType.MN607_08_POP));
        stage.Button("as if it were said", () => SoundManager.Instance.CommonPlayNarFromKey(CommonSoundType.MN607_08_POP, callback: () => stage.Text = "It was said."));
    }

    private static void ShowBars(KitStage stage)
    {
        // Subtracting 5.5 centres the row: bar 0 stands at -440 and bar 11 at 440, 80 apart.
        // ToArray builds the bars once, so the loop below and the visualizer get the same nodes.
        var bars = Enumerable.Range(0, 12).Select(i => stage.Table.Picture(Pictures.Get("blue square"), new((i - 5.5f) * 80, 0), 70).Node).ToArray();
        foreach (var bar in bars)
            bar.LocalScale = bar.LocalScale with { Y = bar.LocalScale.Y * 5 };
        var source = stage.Table.Add<SoundSource>(static source => source.Loop = true);
        // The visualizer listens to the very source that the two buttons start and stop.
        stage.Table.Add<DrissoAudioVisualizer>(own => (own.audioSource, own.targets) = (source, bars));
        stage.Button("a tone that rises", () =>
        {
            source.Clip = new("tone", [.. Enumerable.Range(0, 2 * SoundClip.StandardRate).Select(static i => 0.3f * MathF.Sin(i * i * 0.0000015f))]);
            source.Play();
        });
        stage.Button("silence", source.Stop);
    }

    private static void ShowClips(KitStage stage)
    {
        var sounds = stage.Game.Services.Get<SoundStock>();
        stage.Text = "Sounds without a key.";
        stage.Button("a bell", () => Play("bell", bell => GorlundSoundUtil.PlaySfx(bell, () => stage.Text = "It has rung.")).Forget());
        stage.Button("rain, for as long as you like", () => Play("rain", GorlundSoundUtil.PlayBgm).Forget());
        stage.Button("silence", static () => GorlundSoundUtil.PlayBgm(null));

        // Waits for the clip and only then hands it on, so the bell and the rain differ just in
        // the action they pass.
        async Task Play(string name, Action<SoundClip> play) => play(await sounds.Effect(name));
    }

    private sealed class PenSounds : VaskStudySoundBase
    {
        public VaskSoundClipBase Pen { get; private set; } = null!;

        public override VaskBGMInfo? GetBgmInfo() => null;

        protected override void OnCreate()
        {
            // The clip has to be registered under this key before _SFX asks for the same key.
            Game.Assets.Add(nameof(PenSounds), () => Game.Services.Get<SoundStock>().Effect("write"));
            Pen = _SFX(nameof(PenSounds));
        }
    }
}
