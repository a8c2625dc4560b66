namespace Tovana.Contents.Math.Notes;

/// <summary>A staff with notes that all count the same, and the card that tells their sum once all have sounded.</summary>
public sealed class NoteLine : Component
{
    private const float GrowSeconds = 1, Between = 0.2f;

    public Note[] notes = [];

    /// <summary>How high it stands once the tens are done.</summary>
    public float upPosition;
    public StaffLines staff = null!;
    public PlaceCard card = null!;

    public bool IsDone => Next is null;

    /// <summary>The first one that has not sounded yet.</summary>
    public Note? Next => notes.FirstOrDefault(static note => !note.IsDone);

    /// <summary>One after the other they appear.</summary>
    public void Appear()
    {
        foreach (var (i, note) in notes.Index())
            note.Node.PopUp(GrowSeconds).After(Between * i).OnBegin(static () => SoundLoader.PlaySfxFromKey(NoteSounds.ObjectActive));
    }

    public void ShowCard()
    {
        SoundLoader.PlaySfxFromKey(NoteSounds.NumberCardActive);
        card.Node.PopUp(GrowSeconds);
    }

    /// <summary>Dances to the end.</summary>
    public void Dance()
    {
        staff.Wave();
        foreach (var note in notes)
            note.Bob();
    }

    protected override void OnCreate()
    {
        card.Node.IsSwitchedOn = false;
        foreach (var note in notes)
            note.Node.IsSwitchedOn = false;
    }
}
