namespace Tovana.Contents.Math.MM501.Scripts;

/// <summary>Two trains, and cars to hang on. Whose train is longer?</summary>
public sealed class MM501TrainStage : CarryStage, IShowsOnCard
{
    private const float Away = 2200, ArriveSeconds = 1.8f, SecondsToLook = 1, LeaveSeconds = 3;

    public MM501Train[] trains = [];

    /// <summary>The first car of each train, where the child may take it off: it arrives with the train.</summary>
    public BoardPiece[] coupled = [];

    /// <summary>Whether it is done as soon as the first train is longer.</summary>
    public bool isRace;

    Node IShowsOnCard.OnCard => trains[0].Node;

    protected override bool IsDone => isRace ? sides.Numbers.First > sides.Numbers.Second : base.IsDone;

    /// <summary>While the first train only catches up, a cheer is enough.</summary>
    protected override string Cheer => isRace && sides.Numbers.First > 1 && sides.Numbers.First < sides.Numbers.Second ? MM501_SoundKey.Success : "";

    protected override void OnCreate()
    {
        foreach (var train in trains)
            train.Node.LocalPosition -= new Vector3(Away, 0, 0);
        foreach (var car in coupled)
            car.Node.IsSwitchedOn = false;
        base.OnCreate();
    }

    protected override async Task Arrive()
    {
        SoundLoader.PlaySfxFromKey(MM501_SoundKey.TrainWhistle);
        if (!isRace)
            SoundLoader.PlayFromKey(MM501_SoundKey.Stage1_Narration1);
        foreach (var train in trains)
            train.Drive(Away, ArriveSeconds, Ease.OutQuad);
        await Pause(ArriveSeconds);
        foreach (var (train, car) in trains.Zip(coupled))
            train.Uncouple(car);
        foreach (var car in trains.SelectMany(static train => train.Cars))
        {
            WhenTapped(car, ShowLooseCars);
            StaysHere(car, ShowLooseCars);
        }
        await Pause(SecondsToLook);
    }

    protected override async Task Leave()
    {
        SoundLoader.PlaySfxFromKey(MM501_SoundKey.TrainPass);
        foreach (var train in trains)
            train.Drive(Away, LeaveSeconds, Ease.InQuad);
        await Pause(LeaveSeconds - 1);
        SoundLoader.PlaySfxFromKey(MM501_SoundKey.StageClear);
        await Pause(1);
    }

    /// <summary>Whoever wants a car that its train keeps sees which ones there are to take.</summary>
    private void ShowLooseCars()
    {
        SoundLoader.PlayFromKey(MM501_SoundKey.KeepsCars);
        foreach (var car in pieces.Where(static car => car.IsOnBoard))
            car.Node.Pulse(length: 1, times: 2);
    }
}
