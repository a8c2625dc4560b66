namespace Tovana.Lobby.HomeMain.Views;

/// <summary>Lets small things spring up where they are needed, and shrink away where they aren't.</summary>
internal static class Popping
{
    private const float Seconds = 0.2f;

    public static void Pop(this Node node, bool isShown, float seconds = Seconds)
    {
        node.Game.Tweens.Complete(node);
        if (isShown == node.IsSwitchedOn)
            return;
        if (isShown)
            node.PopUp(seconds);
        else
            node.ScaleTo(0, seconds).Ease(Ease.InBack).OnComplete(() => node.IsSwitchedOn = false);
    }
}
