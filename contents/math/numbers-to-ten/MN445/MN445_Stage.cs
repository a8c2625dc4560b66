namespace Tovana.Contents.Math.MN445;

/// <summary>One more car comes, and parks when the child touches it.</summary>
public sealed class MN445_Stage : CustomShareDataStage<MN445_ShareData>, IKnowsNextMoves
{
    private static readonly Vector2 s_gate = new(-420, -420);

    /// <summary>How many cars stand here in the end.</summary>
    public int answer;

    /// <summary>All other cars are parked: whoever touches them has only to see the new one.</summary>
    protected override bool IsAllRight => true;

    private SkeletonRenderer Car => customShareData.cars[answer - 1];

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteract: true } ? [new Move.Tap(Car.Node)] : [];

    protected override async Task Run()
    {
        customShareData.park.IsSwitchedOn = true;
        foreach (var car in customShareData.cars.Take(answer - 1))
            WhenTapped(car.Node, () =>
            {
                SoundLoader.PlaySfxFromKey(MN445_SoundKey.CarTouch);
                car.Node.Pulse(1.1f);
                SoundLoader.PlayFromKeyIfNonePlaying(MN445_SoundKey.Parked);
                Car.Node.Pulse(1.3f, 0.8f, 2);
            });
        WhenTapped(Car.Node, () => Park().Forget());
        if (answer == 8)
            await Explain(MN445_SoundKey.Narration1, [.. customShareData.cars.Take(7).Select(static car => car.Node)]);
        Car.Node.IsSwitchedOn = true;
        Car.State.Set(0, "move", loop: true);
        Car.Node.MoveLocalTo(new Vector3(s_gate, 0), 2).From(new Vector3(s_gate.X - 1000, s_gate.Y, 0)).Ease(Ease.OutCubic);
        await Say(MN445_SoundKey.Narration3);
        await Pause(0.4f);
        SoundLoader.PlaySfxFromKey(MN445_SoundKey.CarStop);
        Car.State.PlayOnce("stop");
        GiveTask(MN445_SoundKey.Narration2);
    }

    private async Task Park()
    {
        Interact!.CanInteract = false;
        Hit();
        SoundLoader.PlaySfxFromKey(MN445_SoundKey.Parking);
        Car.State.Set(0, "move", loop: true);
        var place = customShareData.places[answer - 1];
        // Along the lane first, and then up into its place.
        Car.Node.MoveLocalXTo(place.X, 1.6f).Ease(Ease.InOutQuad);
        await Pause(1.7f);
        Car.Node.MoveLocalYTo(place.Y, 0.8f).Ease(Ease.OutQuad);
        Car.Node.ScaleTo(1, 0.8f);
        await Pause(0.9f);
        Car.State.Set(0, "idle", loop: true);
        customShareData.number.Text = $"{answer}";
        SoundLoader.PlaySfxFromKey(MN445_SoundKey.Neon);
        customShareData.number.Node.Pulse(1.5f, 0.8f);
        await Say(MN445_SoundKey.Number.Of(answer));
        await ExplainGroups(MN445_SoundKey.Description.Of(answer), customShareData.cars.Take(answer - 1).Select(static car => car.Node), [Car.Node], [customShareData.number.Node]);
        if (IsLastStage)
        {
            var board = customShareData.number.Node.Parent!;
            board.MoveTo(new Vector3(0, 60, 0), 0.6f);
            board.ScaleTo(1.8f, 0.6f).OnComplete(() => Node.Effect(Particles.Stars, order: 70).PlayOnce(board.Position));
            await Say(MN445_SoundKey.Narration4);
        }
        await Pause(1);
        CompleteStage();
    }
}
