namespace Tovana.Contents.Social.SE417;

/// <summary>One telephone call.</summary>
/// <param name="Home">Where he is.</param>
/// <param name="Away">Where she is.</param>
/// <param name="Dress">Puts there what the answer is about.</param>
/// <param name="Lines">His question, the task, his reply, and what to keep in mind.</param>
internal sealed record Call(Backdrop Home, Backdrop Away, Action<CallStage> Dress, (string Ask, string Task, string Reply, string Recap) Lines, params Saying[] Answers);
