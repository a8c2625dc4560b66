namespace Tovana.SchoolDebug.Pieces;

/// <summary>A stage that is over as soon as one of its doors is touched.</summary>
public class DoorStage : StageBase
{
    private const float Apart = 400;

    /// <summary>Which door it was.</summary>
    public int SelectIndex { get; private set; }

    public static T Add<T>(Node group, Backdrop place, params IReadOnlyList<string> doors) where T : DoorStage, new()
    {
        var stage = new Node("stage", group, active: false).Add<T>();
        place.AddTo(stage.Node);
        foreach (var (i, name) in doors.Index())
        {
            var door = stage.Node.Picture(Pictures.Get(name), new(200 + ((i - ((doors.Count - 1) / 2f)) * Apart), -150), 300, order: 500).Node;
            door.Area(new(300));
            door.Add<ClickableObject>().OnClick += (_, _) => stage.Choose(i);
        }
        return stage;
    }

    /// <summary>Its last picture stays below the next stage, and it may come again.</summary>
    public override void DeactivateStage() => Node.IsSwitchedOn = false;

    private void Choose(int door)
    {
        if (IsCompleted)
            return;
        SelectIndex = door;
        CompleteStage();
    }
}
