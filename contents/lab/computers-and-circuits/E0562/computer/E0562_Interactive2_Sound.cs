namespace Tovana.Contents.Exp.E0562;

/// <summary>What comes out of a computer: a picture on the screen, and music from two speakers.</summary>
public sealed class E0562_Interactive2_Sound : E0562_Interactive2_Base
{
    private const float BeatSeconds = 0.5f, SecondsToLook = 1;
    private const int Beats = 16;

    public IReadOnlyList<SkeletonRenderer> dancers = [];
    public IReadOnlyList<Node> speakers = [];
    public Node screen = null!, play = null!;
    public ParticleSystem notes = null!;

    /// <summary>What screen and speakers are.</summary>
    public WordBubble output = null!;

    protected override string Request => E0562_SoundKey.kr_E0562_po_26;

    protected override void OnCreate()
    {
        base.OnCreate();
        play.IsSwitchedOn = false;
    }

    /// <summary>One sees and hears what is told.</summary>
    protected override async Task Introduce()
    {
        Dance();
        var told = Explain(E0562_SoundKey.kr_E0562_po_25, [screen, .. speakers]);
        await Pause(SecondsToLook);
        await output.During(told);
        await Pause(SecondsToLook);
        End();
    }

    protected override async Task Tell()
    {
        SoundLoader.PlayBgm(E0562_SoundKey.Beat);
        Dance();
        try
        {
            for (var beat = 0; beat < Beats; beat++)
            {
                foreach (var speaker in speakers)
                    speaker.Pulse(1.12f, BeatSeconds);
                if (beat % 4 == 0)
                    notes.PlayOnce(speakers[beat / 4 % 2].Position, BeatSeconds);
                await Pause(BeatSeconds);
            }
        }
        finally
        {
            // Also when the child goes on before the end.
            if (play.IsAlive)
            {
                SoundLoader.PlayBgm(E0562_SoundKey.BGM003);
                End();
            }
        }
    }

    private void Dance()
    {
        play.IsSwitchedOn = false;
        foreach (var dancer in dancers)
            dancer.State.Set(0, "dance", loop: true);
    }

    private void End()
    {
        foreach (var dancer in dancers)
            dancer.State.Set(0, "idle", loop: true);
        play.IsSwitchedOn = true;
        play.PopUp();
    }
}
