using Tovana.Common.Utils.Lecture;

namespace Tovana.Modules.Common.Plavo.Lecture.Exp;

/// <summary>A round window opens over a film, in which a friend says goodbye.</summary>
public sealed class PlavoExpEnding : Component
{
    private const float Size = 410, OpenSeconds = 0.7f, AppearSeconds = 0.5f, AfterLine = 0.6f, CloseSeconds = 0.7f;

    public SkeletonGraphic skeletonGraphic = null!;
    public RectMask mask = null!;

    /// <summary>Puts one over everything that lies below this order. It waits out of sight.</summary>
    public static PlavoExpEnding Add(Node parent, SkeletonData friend, Color color, int order = 60)
    {
        var canvas = UiNodes.Canvas("Ending", order: order, parent: parent);
        canvas.SortingLayer = SortingLayers.Foreground;
        var window = canvas.Box("window").Place(new(0.5f)).Masked(Size / 2);
        window.Panel(color).Place(new(0.5f), default, new(Size));
        var figure = new Node(friend.Name, window.Node).Add<SkeletonGraphic>(graphic => graphic.Data = friend);
        figure.Place(new(0.5f), new(0, -70), new(Size * 0.9f));
        canvas.Node.IsSwitchedOn = false;
        return canvas.Node.Add<PlavoExpEnding>(ending => (ending.skeletonGraphic, ending.mask) = (figure, window.Node.Get<RectMask>()!));
    }

    /// <summary>Opens the window, lets the friend speak, and ends when it is closed.</summary>
    /// <param name="narrationSoundKey">What the friend says; nothing when it is empty.</param>
    public async Task StartAnimation(string narrationSoundKey)
    {
        var life = Lifetime.Token;
        Node.IsSwitchedOn = true;
        (mask.Rect.Size, skeletonGraphic.Node.LocalScale) = (default, Vector3.Zero);
        SoundLoader.PlaySfxFromKey(Mission_SoundKey.c0262_03_moving02);
        await mask.Rect.SizeTo(new(Size), OpenSeconds).Finished(life);
        SoundLoader.PlaySfxFromKey(Mission_SoundKey.c0162_02_maptile_02);
        skeletonGraphic.Node.Appear();
        await Wait.Seconds(AppearSeconds, life);
        if (narrationSoundKey.Length > 0)
        {
            skeletonGraphic.State.Set(0, "greeting", loop: true);
            await SoundLoader.Say(narrationSoundKey, life);
            skeletonGraphic.State.Set(0, "idle", loop: true);
            await Wait.Seconds(AfterLine, life);
        }
        SoundLoader.PlaySfxFromKey(Mission_SoundKey.c0262_03_moving01);
        await mask.Rect.SizeTo(default, CloseSeconds).Finished(life);
        Node.IsSwitchedOn = false;
    }
}
