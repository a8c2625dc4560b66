namespace Tovana.Contents.Coding.Shows;

/// <summary>The road leads to a place in the light. Whoever comes there is cheered, and photos are taken.</summary>
public class ShowPlayStage : MakePathPlayStage
{
    private const float DarkSeconds = 1, ApplauseSeconds = 2;

    public ShowLight light = null!;
    public Audience audience = null!;

    /// <summary>The keys of what is heard when the lights go out and the beam comes on, and while all cheer.</summary>
    public string lightOff = "", lightOn = "";
    public IReadOnlyList<string> cheers = [];

    /// <summary>Puts a platform into the middle of the hall, and people around it.</summary>
    public void Hall(Backdrop ground, Color boards)
    {
        ground.AddTo(Node);
        Node.Picture(Things.Platform(new(980, 580), boards), new(0, 76));
        // In rows that leave the platform free; on narrow screens the outer ones aren't seen.
        audience = Audience.Add(Node, [.. from row in Enumerable.Range(0, 4) from x in new[] { 590, 720, 850 } from side in new[] { -1, 1 } select new Vector2(side * (x + (row % 2 * 26)), 236 - (row * 142))], 168, order: 12);
        light = ShowLight.Add(Node, order: 20);
    }

    /// <summary>It is gone before the lights are.</summary>
    protected override float TrayStays => lightOff.Length > 0 ? 0 : base.TrayStays;

    protected override async Task Arrive()
    {
        if (lightOff.Length > 0)
        {
            // The tray doesn't stay in the dark.
            await Pause(TraySeconds);
            SoundLoader.PlaySfxFromKey(lightOff);
            light.Darken();
            await Pause(DarkSeconds);
        }
        SoundLoader.PlaySfxFromKey(lightOn);
        light.ShineOn(pawn.Node.Position);
        audience.Cheer(cheers);
        await base.Arrive();
    }

    /// <summary>Nobody claps while the friend speaks.</summary>
    protected override async Task Praise()
    {
        await Pause(ApplauseSeconds);
        await audience.Hush(Visit);
        await base.Praise();
    }
}
