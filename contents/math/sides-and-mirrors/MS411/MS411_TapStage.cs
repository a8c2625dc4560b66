namespace Tovana.Contents.Math.MS411;

/// <summary>The child turns over a card, and finds all others with the same shape.</summary>
public sealed class MS411_TapStage : MS411_Stage
{
    private const float TurningSeconds = 0.2f;

    /// <summary>The card on the table, and what hides it.</summary>
    public Node first = null!, cover = null!;
    public MS411_ClickObject[] clickObjs = [];

    /// <summary>The key of what is said about the shape.</summary>
    public string hint = "";

    protected override bool RepeatsExample => true;

    protected override void OnCreate()
    {
        base.OnCreate();
        first.IsSwitchedOn = false;
        ClickableObject.OnlyHops(first);
        foreach (var card in clickObjs)
            card.obj.IsSwitchedOn = false;
    }

    protected override async Task Ask()
    {
        // The second time one knows such a card.
        TellAndAsk(IsLastStage ? "" : MS411_SoundKey.kr_ms411_na4_09, MS411_SoundKey.kr_ms411_na4_10, cover);
        await Touch(cover);
        await Uncover();
        while (clickObjs.Any(static card => card is { isCorrect: true, isFinish: false }))
        {
            var finding = Find();
            // Others are left when the hand has shown the first one.
            if (!Array.Exists(clickObjs, static card => card.isFinish))
                ShowStep();
            Praise(await finding);
        }
        await Finish();
    }

    private async Task<Node> Find()
    {
        var left = clickObjs.Where(static card => !card.isFinish).ToDictionary(static card => card.Node);
        var found = await Find([.. left.Keys], card => left[card].isCorrect, card => left[card].reason, static _ => SoundLoader.PlaySfxFromKey(MS411_SoundKey.c0263_11_blockfail), MS411_SoundKey.kr_ms411_na4_12);
        left[found].isFinish = left[found].obj.IsSwitchedOn = true;
        return found;
    }

    private async Task Uncover()
    {
        SoundLoader.PlaySfxFromKey(MS411_SoundKey.c0761_cloth2_4);
        cover.TurnLocalTo(new Vector3(0, 90, 0), TurningSeconds);
        await Pause(TurningSeconds);
        (cover.IsSwitchedOn, first.IsSwitchedOn) = (false, true);
        first.LocalAngles = new(0, -90, 0);
        first.TurnLocalTo(Vector3.Zero, TurningSeconds);
        await Pause(TurningSeconds);
        await Explain(hint, first);
        BeginTask(MS411_SoundKey.kr_ms411_na4_12);
    }
}
