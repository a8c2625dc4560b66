using Tovana.Contents.Math.MN414.Scripts;

namespace Tovana.Contents.Math.MN414;

/// <summary>A birthday: the child takes one candle after the other out of the box, until the cake has as many as the years.</summary>
public sealed class MN414_Stage : StageBase
{
    private const float PartySeconds = 4;

    /// <summary>Whose birthday it is, and who comes to the party.</summary>
    public SkeletonRenderer main = null!;
    public SkeletonRenderer[] guests = [];
    public LoosePiece[] candles = [];
    public DropPlace cake = null!;
    public Node age = null!;
    public string narration = "";

    private Vector3[] _places = [];

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        foreach (var candle in candles)
            candle.Dropped += Judge;
        Begin().Forget();
    }

    protected override void OnCreate()
    {
        _places = [.. guests.Select(static guest => guest.Node.LocalPosition)];
        foreach (var guest in guests)
            guest.Node.IsSwitchedOn = false;
        foreach (var candle in candles.Skip(1))
            candle.Node.IsSwitchedOn = false;
    }

    private async Task Begin()
    {
        age.Pulse(1.2f, 0.8f);
        await Say(narration);
        OpenTurn();
    }

    private void Judge(Drop drop)
    {
        if (!drop.IsRight)
        {
            SoundLoader.PlaySfxFromKey(MN414_SoundKey.Reset);
            if (Miss())
                ShowNextMove(Visit).Forget();
            return;
        }
        Hit();
        SoundLoader.PlaySfxFromKey(MN414_SoundKey.DeployCandle);
        drop.Piece.Node.Get<SkeletonRenderer>()!.State.Set(0, "fire", loop: true);
        Cheer(main, "correct");
        Count(cake.Pieces.Count).Forget();
    }

    private async Task Count(int count)
    {
        var isDone = count == candles.Length;
        Interact!.CanInteract = !isDone;
        if (!isDone)
        {
            candles[count].Node.IsSwitchedOn = true;
            candles[count].Node.ScaleTo(1, 0.3f).From(default(Vector3)).Ease(Ease.OutBack);
        }
        await Say($"Number{count}");
        if (isDone)
            await Party();
    }

    private async Task Party()
    {
        age.Pulse(1.3f, 1);
        await Say($"Clear{candles.Length}");
        SoundLoader.PlayBgm(MN414_SoundKey.BirthDay, 0.5f);
        SoundLoader.PlaySfxFromKey(MN414_SoundKey.FanFare);
        for (var i = 0; i < guests.Length; i++)
        {
            var guest = guests[i];
            guest.Node.IsSwitchedOn = true;
            guest.Node.MoveLocalTo(_places[i], 1).From(_places[i] + new Vector3(_places[i].X < 0 ? -900 : 900, 0, 0)).Ease(Ease.OutQuad);
            guest.State.Set(0, "dance", loop: true);
        }
        await Pause(PartySeconds);
        Cheer(main, "blow");
        SoundLoader.PlaySfxFromKey(MN414_SoundKey.Blow);
        await Pause(0.6f);
        foreach (var candle in candles)
        {
            var flame = candle.Node.Get<SkeletonRenderer>()!.State;
            flame.PlayOnce("turn_off", "default");
        }
        SoundLoader.PlaySfxFromKey(MN414_SoundKey.Cheer);
        await Pause(1.2f);
        main.State.Set(0, "clear", loop: true);
        SoundLoader.PlayBgm(MN414_SoundKey.BGM003, 1);
        await Say(MN414_SoundKey.StageClear);
        CompleteStage();
    }

    private static void Cheer(SkeletonRenderer friend, string animation) => friend.State.PlayOnce(animation);
}
