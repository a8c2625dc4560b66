namespace Tovana.Contents.Math.MS401;

/// <summary>The music waits for the first game, so that the film is heard alone.</summary>
public sealed class RainEntry : TickEntry
{
    /// <summary>The button that leaves makes room for the tick, and stays away until the next game.</summary>
    public void HideWayOut() => HideButton(CommonUIButtonType.CloseButton, true);

    public void ShowWayOut() => ShowButton(CommonUIButtonType.CloseButton);

    /// <summary>Nothing takes its place until the next game.</summary>
    public void HideTick() => HideButton(CommonUIButtonType.ConfirmButton, true);

    protected override void PlayBGM() { }
}
