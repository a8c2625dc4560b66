namespace Tovana.Modules.Common.Fennik;

/// <content>Choices over films.</content>
public partial class FennikExpStage
{
    private const float SecondsToSee = 0.8f, FadeSeconds = 0.3f, OthersFadeSeconds = 0.2f, ApartSeconds = 3.5f, PopSeconds = 0.95f, SwellSeconds = 0.4f, GrowSeconds = 0.25f;

    /// <summary>
    /// Shows a film that goes on and on, asks over it, and gives the number of the right card that the child has chosen, counted from 0 as the cards
    /// were given. A detour comes back to this film.
    /// </summary>
    /// <param name="film">It has no lines of its own, since it goes on behind the question.</param>
    /// <param name="question">The key of what is asked. Whoever waits hears it again. After a detour the line beside it is said, whose key ends with _Rest, if there is one.</param>
    /// <param name="lastOne">The key of what is said instead, when only one card is left after detours.</param>
    /// <param name="isPlayBgm">Whether the music goes on under it.</param>
    /// <param name="music">The key of the music of this film. It begins anew after a detour, which is told without it.</param>
    protected async Task<int> Choose(Func<Storyboard> film, FilmChoice choice, string question, string lastOne = "", bool isPlayBgm = false, string music = "")
    {
        while (true)
        {
            if (music.Length > 0)
                SoundLoader.PlayBgm(music);
            await PlayVideo_1(film, isLoop: true, isPlayBgm || music.Length > 0);
            var card = await Ask(choice, choice.HasOneLeft && lastOne.Length > 0 ? lastOne : question);
            if (card.Detour is null)
                return choice.NumberOf(card);
            choice.TakeAway(card);
            question = RestOf(question, isBegun: true) ?? question;
            await PlayVideo_1(card.Detour, isPlayBgm: isPlayBgm);
        }
    }

    /// <summary>How the hand shows the right card, where it does that at once.</summary>
    protected virtual Task ShowExample(CancellationToken token) => ShowNextMove(token);

    private async Task<FilmCard> Ask(FilmChoice choice, string question)
    {
        var (row, cardOf) = choice.Lay();
        var cards = row.Answers;
        // The hand shows the first one.
        if (choice.beginsWithExample || choice.comesOneByOne)
            cards = [.. cards.OrderBy(node => choice.NumberOf(cardOf(node)))];
        if (choice.comesOneByOne)
        {
            await ComeOneByOne(cards, question);
        }
        else
        {
            SoundLoader.PlayFromKey(question);
            SoundLoader.PlaySfxFromKey(Mission_SoundKey.c0162_02_maptile_02);
            if (choice.popsUp)
            {
                foreach (var card in cards)
                    PopUp(card);
            }
            else
            {
                await row.Rise();
            }
        }
        var find = Find(cards, row.IsRight, node => cardOf(node) is { Detour: null } card ? card.Why : null, Refuse, question);
        if (choice.beginsWithExample)
            ShowStep(ShowExample);
        var chosen = await find;
        if (row.IsRight(chosen))
            SoundLoader.PlaySfxFromKey(Mission_SoundKey.c0262_01_waterpop);
        row.Take(chosen);
        if (choice.popsUp)
            foreach (var other in cards.Where(card => card != chosen))
                other.ExFadeActive(false, OthersFadeSeconds);
        chosen.Pulse(1.2f, SwellSeconds, times: choice.swells);
        if (choice.goesOnAtOnce)
        {
            BeSeen().Forget();
            await Pause(GrowSeconds);
        }
        else
        {
            await BeSeen();
        }
        return cardOf(chosen);

        async Task BeSeen()
        {
            await Pause(MathF.Max(choice.secondsToSee, SwellSeconds * choice.swells));
            await row.Node.ExFadeActive(false, FadeSeconds).Finished(Visit);
            row.Node.Destroy();
        }

        void Refuse(Node card)
        {
            SoundLoader.PlaySfxFromKey(Mission_SoundKey.c0361_12_blockfail);
            if (choice.wrongOnesGo && cardOf(card).Detour is null)
                TakeAway(card).Forget();
        }
    }

    private async Task ComeOneByOne(IReadOnlyList<Node> cards, string question)
    {
        // One that is left alone is seen before it is asked for.
        if (cards is [var last])
        {
            PopUp(last);
            await Pause(SecondsToSee);
            SoundLoader.PlayFromKey(question);
            return;
        }
        SoundLoader.PlayFromKey(question);
        foreach (var (i, card) in cards.Index())
        {
            // It comes as the question names it.
            if (i > 0)
                await Pause(ApartSeconds - SecondsToSee);
            SoundLoader.PlaySfxFromKey(Mission_SoundKey.c0162_02_maptile_02);
            PopUp(card);
            await Pause(SecondsToSee);
        }
    }

    private static void PopUp(Node card)
    {
        card.LocalPosition = card.LocalPosition with { Y = 0 };
        card.PopUp(PopSeconds);
    }

    private async Task TakeAway(Node card)
    {
        card.Get<Collider>()?.Enabled = false;
        await Pause(SecondsToSee);
        await SoundLoader.Quiet(Visit);
        if (card.IsAlive)
            card.ExFadeActive(false, FadeSeconds);
    }
}
