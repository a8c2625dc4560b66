namespace Tovana.Contents.Exp.E1161;

/// <summary>Dozo writes that the sloth is gone, and the child comes to help.</summary>
public sealed class E1161_Stage_1 : MessageStage
{
    private const float RiseSeconds = 0.5f, Below = 420;

    /// <summary>Two eyes that are ready to look for somebody.</summary>
    public FilmButton messageButton = null!;

    public SkeletonRenderer bimo = null!;

    protected override async Task Run()
    {
        messageManager.Show();
        await Receive(E1161_SoundKey.Chat0, SlothTrees.Face, Pictures.Get("red question mark"));
        await Receive(E1161_SoundKey.Chat1, Pictures.Get("deciduous tree"), Pictures.Get("backhand index pointing left"));
        await Pause(0.5f);
        await Receive(E1161_SoundKey.Chat2, Pictures.Get("eyes"), Pictures.Get("magnifying glass"));
        await Pause(1.5f);
        await Receive(E1161_SoundKey.Chat3, Pictures.Get("running shoe"), Pictures.Get("evergreen tree"));
        bimo.State.PlayOnce("curious");
        await RaiseButton();
        SoundLoader.PlayFromKey(E1161_SoundKey.kr_E1161_bi_02);
        await Touch(messageButton.Node, E1161_SoundKey.kr_E1161_bi_02);
        messageButton.Go();
        bimo.State.PlayOnce("correct");
        CompleteStage();
    }

    /// <summary>It comes up from below the screen.</summary>
    private Task RaiseButton()
    {
        SoundLoader.PlaySfxFromKey(E1161_SoundKey.c0162_02_maptile_02);
        messageButton.Come();
        var place = messageButton.Node.LocalPosition;
        messageButton.Node.LocalPosition = place - new Vector3(0, Below, 0);
        return messageButton.Node.MoveLocalTo(place, RiseSeconds).Ease(Ease.OutQuad).Finished(Visit);
    }
}
