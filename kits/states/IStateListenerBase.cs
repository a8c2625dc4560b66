namespace Tovana.Modules.Common.Trovik;

/// <summary>Shows what happens in the states that most games have. A state goes on when it has been seen.</summary>
public interface IStateListenerBase
{
    Task OnIntro();

    /// <summary>The items of a stage come.</summary>
    Task OnAppeared();

    Task OnInteractWithCorrect(Item item);

    Task OnInteractWithIncorrect(Item item);

    /// <summary>The child thinks for long: time to remind it.</summary>
    void OnThought();

    /// <summary>The child has touched nothing that could be an answer.</summary>
    void OnOutOfTouched();

    Task OnEndStage();

    Task OnMoveNextStage();

    void OnEndLecture();
}
