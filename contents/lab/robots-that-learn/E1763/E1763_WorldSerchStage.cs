namespace Tovana.Contents.Exp.E1763;

/// <summary>Somebody swims in every sea. The child finds one whale shark after the other, as many as it likes.</summary>
public sealed class E1763_WorldSerchStage : StageBase
{
    private const float SouvenirHeight = 170;

    private static readonly string[]
        s_more = [E1763_SoundKey.kr_E1763_pong_08, E1763_SoundKey.kr_E1763_pong_09, E1763_SoundKey.kr_E1763_pong_10, E1763_SoundKey.kr_E1763_pong_11, E1763_SoundKey.kr_E1763_pong_12],
        s_kinds = ["whale shark", "grey whale shark", "green whale shark", SerchData.Baby, "dark whale shark"];

    public IReadOnlyList<E1763_SerchPoint> SerchPoint = [];
    public E1763_ScrollPopup Popup = null!;
    public E1763_NameCreate NameCreate = null!;
    public FilmButtons buttons = null!;

    /// <summary>One opens the list, the other ends the search.</summary>
    public Node InfoPopupButton = null!, NextStepButton = null!;

    /// <summary>Takes the first whale shark along into the child's photo.</summary>
    public Node souvenir = null!;

    private readonly List<SerchData> _found = [];

    protected override async Task Run()
    {
        var points = Game.Current.Random.Shuffle(SerchPoint);
        var kinds = Game.Current.Random.Shuffle(s_kinds);
        // There is only one baby.
        kinds = [.. kinds, .. kinds.Where(static kind => kind != SerchData.Baby)];
        foreach (var (i, point) in points.Index())
        {
            point.StartPointAni();
            var task = i switch { 0 => E1763_SoundKey.kr_E1763_pong_01, 1 => E1763_SoundKey.kr_E1763_pong_07, _ => Game.Random.Pick(s_more) };
            SoundLoader.PlayFromKey(task);
            if (!await Touches(task, point.Node))
                break;
            point.Node.IsSwitchedOn = false;
            _found.Add(await NameCreate.Create(point.SeaType, kinds[i % kinds.Length], number: i + 1, Visit));
            if (i == 0)
                await ShowList();
        }
        if (_found.Count == SerchPoint.Count)
        {
            await Say(E1763_SoundKey.AllFound);
            await Touches(E1763_SoundKey.AllFound, NextStepButton);
        }
        CompleteStage();
    }

    /// <summary>Whether the child goes on, and doesn't end the search. It may look at its list as often as it likes.</summary>
    private async Task<bool> Touches(string task, Node next)
    {
        while (true)
        {
            Node[] offered = [next, .. new[] { InfoPopupButton, NextStepButton }.Where(button => button.IsSwitchedOn && button != next)];
            var pressed = await buttons.GoOn(task, Visit, offered);
            if (pressed != InfoPopupButton)
                return pressed != NextStepButton;
            await Popup.Read(_found, Visit);
        }
    }

    /// <summary>With the first one the child learns where all are kept.</summary>
    private async Task ShowList()
    {
        souvenir.Picture(Animals.Get(_found[0].Kind).ToPicture("swim"), default, SouvenirHeight);
        InfoPopupButton.Come();
        GiveTask(E1763_SoundKey.kr_E1763_pong_06);
        await buttons.Press(E1763_SoundKey.kr_E1763_pong_06, isNew: true, Visit, InfoPopupButton);
        await Popup.Read(_found, Visit);
        NextStepButton.Come();
    }
}
