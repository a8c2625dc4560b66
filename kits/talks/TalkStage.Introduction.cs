namespace Tovana.Modules.Talks;

/// <content>How the cards with words come.</content>
public abstract partial class TalkStage
{
    private const float SecondsBetween = 0.35f, SecondsOfPatience = 8, SecondsForEach = 2.2f;

    private async Task Introduce(WordCards words, string task)
    {
        var told = opensAtOnce ? await BringOpenly(words, task) : ComeOneByOne ? await BringOneByOne(words) : 0;
        if (!opensAtOnce)
        {
            words.Offer();
            // Whoever reached for one too early had nothing to choose from.
            if (ComeOneByOne)
                await Wait.While(() => Game.Input.IsDown(), Visit);
            // Words that are still said are heard out.
            if (!ComeOneByOne || !SoundManager.Instance.IsPlayingNar)
                words.Cards[told++].Speak();
            OpenTurn(task);
        }
        foreach (var card in words.Cards.Skip(told))
            if (await Calm(words))
                card.Speak();
        if (!await Calm(words))
            return;
        // All have been told: now they are to be had.
        if (ComeOneByOne)
        {
            SoundLoader.PlaySfxFromKey(Talk_SoundKey.card);
            if (!await Calm(words))
                return;
        }
        if (how.Length > 0)
            SoundLoader.PlayFromKey(how);
        ShowHow();
    }

    /// <summary>The cards come one after the other, until the right words are found. Gives how many have spoken: all.</summary>
    private async Task<int> BringOpenly(WordCards words, string task)
    {
        OpenTurn(task);
        foreach (var card in words.Cards.TakeWhile(_ => words.Bubble.IsFree))
        {
            words.Offer(card);
            card.Speak();
            var next = Game.Clock.Time + SecondsForEach;
            await Wait.Until(() => !words.Bubble.IsFree || (Game.Clock.Time >= next && !SoundManager.Instance.IsPlayingNar && !Game.Input.IsDown()), Visit);
        }
        return words.Cards.Count;
    }

    /// <summary>All but the last card come, each with its words. Whoever reaches for one gets the others at once. Gives how many have spoken.</summary>
    private async Task<int> BringOneByOne(WordCards words)
    {
        for (var told = 0; told < words.Cards.Count - 1; told++)
        {
            words.Offer(words.Cards[told]);
            words.Cards[told].Speak();
            var next = Game.Clock.Time + SecondsForEach;
            for (var calm = 0f; calm < SecondsBetween || Game.Clock.Time < next; calm += SoundManager.Instance.IsPlayingNar ? 0 : Game.Clock.Step)
            {
                await Wait.NextFrame(Visit);
                if (Game.Input.WentDown())
                    return told + 1;
            }
        }
        return words.Cards.Count - 1;
    }

    /// <summary>Lets whoever acts meanwhile be answered first. False when the child is so busy that more words would only disturb it.</summary>
    private async Task<bool> Calm(WordCards words)
    {
        var (calm, patience) = (0f, SecondsOfPatience);
        while (calm < SecondsBetween && patience > 0 && words.Bubble.IsFree)
        {
            await Wait.NextFrame(Visit);
            patience -= Game.Clock.Step;
            calm = !SoundManager.Instance.IsPlayingNar && Interact is { CanInteractAndNotInteracting: true } ? calm + Game.Clock.Step : 0;
        }
        return calm >= SecondsBetween;
    }
}
